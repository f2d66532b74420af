/*
 * Tells the type checker which details go with each clock-in event. It holds types only, so
 * nothing of it runs.
 */
import type { ClockRecord, ClockType } from '../timekeeping/shared/clockRecords';

export interface DevicePosition {
  lat: number;
  lng: number;
  precision: number;
}

/**
 * Merges these events into the interface that the named module declares. The path must lead to
 * that module, and the import above must stay: without an import or export this would declare a
 * module instead of extending one.
 */
declare module '../../core/bridge/integrationEvents' {
  interface EventDetails {
    /** @closes */
    'clockInConfirmation:goToStatus': { details?: Partial<ClockRecord> | null };
    'clockInConfirmation:onClockOutSummary': undefined;
    /** The height of the screen in pixels. */
    'clockInConfirmation:screenChange': { size: number };
    'clockInConfirmation:setCurrentPosition': DevicePosition;
    'clockInConfirmation:setLocationEnabled': DevicePosition & { isEnabled: boolean };
    /** @question */
    'clockInConfirmation:setLocationRequired': { isRequired: boolean };
    /** @question */
    'clockInStatus:goToConfirmation': { clockType: ClockType } | { destination: string };
    'clockInStatus:reload': undefined;
    'clockInStatus:screenChange': Record<string, never>;
    /** @closes */
    'commonAccessRequest:goBack': undefined;
    'commonAccessRequest:goToSystemSettings': undefined;
  }
}
