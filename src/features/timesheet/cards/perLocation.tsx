import { type ComponentType, useRef } from 'react';
import { useAppState } from '../../../core/session/AppContext';
import { useCurrentLocationId } from '../../timekeeping/shared/useLocationTAConfig';
import { TimesheetSpinner } from './TimesheetSpinner';

/** Starts a screen anew when the location changes: the pay that it shows would turn into another currency. */
export function perLocation<Props extends object>(Screen: ComponentType<Props>) {
  return function ScreenOfLocation(props: Props) {
    const locationId = useCurrentLocationId();
    const shownLocationId = useRef(locationId);
    if (useAppState().businessLoaded) shownLocationId.current = locationId;
    return shownLocationId.current === locationId ? (
      <Screen {...props} />
    ) : (
      <TimesheetSpinner height="100%" />
    );
  };
}
