import { useEnterpriseWorkerRoles } from '../../timekeeping/shared/useWorkerRoles';
import { useCurrentShift } from '../clocks/useCurrentShift';
import { BottomActionBar } from '../parts/BottomActionBar';
import { ClockInLoadingScreen } from '../parts/ClockInLoadingScreen';
import { Divider } from '../parts/Divider';
import { LocationGate } from '../parts/LocationGate';
import { ShiftFacts } from '../parts/ShiftFacts';
import { useConfirmed } from '../punch/useConfirmed';
import { ClockInTimingNotice } from './ClockInTimingNotice';
import { ClockInTitle } from './ClockInTitle';
import { ScheduledClockInButton } from './ScheduledClockInButton';

/** Clocks in to a planned shift, once all is there that decides how. */
export function ScheduledStartScreen() {
  const shift = useConfirmed(useCurrentShift());
  // The roles load beside what the gate waits for: one after the other, a silent line would keep people twice as long.
  const roles = useEnterpriseWorkerRoles();
  return (
    <LocationGate businessId={shift.businessId} clockType="ShiftBegin">
      {roles.isLoading ? (
        <ClockInLoadingScreen />
      ) : (
        <>
          <ClockInTitle shift={shift} />
          <Divider />
          <ShiftFacts shift={shift} />
          <Divider />
          <ClockInTimingNotice shift={shift} />
          <BottomActionBar>
            <ScheduledClockInButton shift={shift} />
          </BottomActionBar>
        </>
      )}
    </LocationGate>
  );
}
