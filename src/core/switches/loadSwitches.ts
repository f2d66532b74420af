import type { ApiClient } from '../rest/ApiClient';
import { readRecords } from '../rest/readRecords';
import type { SwitchEntities, SwitchEntry } from './switchRecords';

interface SwitchesAnswer {
  toggles?: Omit<SwitchEntry, 'resource'>[] | null;
  switches?: SwitchEntry[] | null;
}

export const SWITCHES = 'business/switches';

const loads = new WeakMap<ApiClient, Promise<SwitchEntities>>();

/** The switches of a screen's business. Once they are there, this doesn't ask for them again. */
export function loadSwitches(api: ApiClient) {
  const load = loads.get(api) ?? api.get<SwitchesAnswer>(SWITCHES).then(groupSwitches);
  loads.set(api, load);
  load.catch(() => loads.delete(api));
  return load;
}

/** Toggles count for the whole system, and before the switches of the same name. */
export function groupSwitches({ toggles, switches }: SwitchesAnswer): SwitchEntities {
  const system = readRecords(toggles).map((toggle) => ({ ...toggle, resource: 'System' as const }));
  const entries = [...system, ...readRecords(switches)];
  const entities: SwitchEntities = {};
  for (const entry of entries) {
    entities[entry.name] ??= [];
    entities[entry.name]?.push(entry);
  }
  return entities;
}
