import { createContext, useContext, useMemo } from 'react';
import { useAppState } from '../session/AppContext';
import type { FeatureSwitch } from './FeatureSwitch';
import type { SwitchEntities, SwitchEntry } from './switchRecords';

/** Stands for the switches until the server has answered. `isSettled` tells it from an empty answer by its identity. */
export const UNKNOWN_SWITCHES: SwitchEntities = {};

export const SwitchesContext = createContext<SwitchEntities>({});

/** Which features are on for the business, and at the current location. */
export function useSwitches() {
  const entities = useContext(SwitchesContext);
  const { locationId } = useAppState();
  return useMemo(() => {
    const find = (name: FeatureSwitch) => switchLookup(entities, name, locationId);
    return {
      /** The server has answered, or failed to. Before that, nobody knows what a switch would turn off. */
      isSettled: entities !== UNKNOWN_SWITCHES,
      isLoaded: Object.keys(entities).length > 0,
      isEnabled: (name: FeatureSwitch) => find(name)?.enabled ?? false,
      /** The value that a switch carries besides being on or off. */
      getControlValue: <Value>(name: FeatureSwitch, fallback: Value) =>
        (find(name)?.controlValue as Value | undefined) ?? fallback,
    };
  }, [entities, locationId]);
}

export const useHourMinutesDisplay = () => useSwitches().isEnabled('EnableHourMinutesDisplayForTA');

/** The first entry that counts here decides, even when a later one disagrees. */
export function switchLookup(
  entities: SwitchEntities,
  name: FeatureSwitch,
  locationId?: string,
): SwitchEntry | undefined {
  const entries = entities[name];
  if (!Array.isArray(entries)) return undefined;
  return entries.find(
    ({ resource, value }) => resource !== 'Location' || (locationId !== undefined && value === locationId),
  );
}
