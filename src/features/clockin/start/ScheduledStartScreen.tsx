import { useState } from 'react';
import { useNavigate } from 'react-router';
import { useRouteState } from '../../../ui/navigation/useRouteState';
import type { Shift } from '../../timekeeping/shared/clockRecords';
import { useEnterpriseWorkerRoles } from '../../timekeeping/shared/useWorkerRoles';
import { useCurrentShift } from '../clocks/useCurrentShift';
import { ClockInRoute, type ClockInRouteState } from '../confirmation/ClockInRoute';
import { BottomActionBar } from '../parts/BottomActionBar';
import { ClockInLoadingScreen } from '../parts/ClockInLoadingScreen';
import { Divider } from '../parts/Divider';
import { LocationGate } from '../parts/LocationGate';
import { ShiftFacts } from '../parts/ShiftFacts';
import type { ConfirmationFlow } from '../punch/useConfirmation';
import { ClockInTimingNotice } from './ClockInTimingNotice';
import { ClockInTitle } from './ClockInTitle';
import { ScheduledClockInButton } from './ScheduledClockInButton';

type ScheduledStartScreenProps = Omit<ConfirmationFlow, 'goTo'>;

/** Clocks in to a planned shift, once all is there that decides how. */
export function ScheduledStartScreen(props: ScheduledStartScreenProps) {
  // The punch itself makes another shift the current one: the worker goes on seeing what they have confirmed.
  const [shift] = useState(useCurrentShift());
  // All load at the same time: one after the other, a silent line would keep the worker waiting twice as long.
  const roles = useEnterpriseWorkerRoles();
  return (
    <LocationGate businessId={shift.businessId} clockType="ShiftBegin">
      {roles.isLoading ? <ClockInLoadingScreen /> : <ScheduledStart shift={shift} {...props} />}
    </LocationGate>
  );
}

function ScheduledStart({ shift, ...props }: ScheduledStartScreenProps & { shift: Partial<Shift> }) {
  const navigate = useNavigate();
  const { clockInAnyway } = useRouteState<ClockInRouteState>();
  const goTo = (route: ClockInRoute) => {
    const state: ClockInRouteState = { origin: ClockInRoute.StartScheduled };
    if (route === ClockInRoute.WarningTooFar) {
      Object.assign(state, { businessId: shift.businessId, workRoleName: shift.role });
    }
    navigate(route, { state });
  };
  return (
    <>
      <ClockInTitle shift={shift} />
      <Divider />
      <ShiftFacts shift={shift} />
      <Divider />
      <ClockInTimingNotice shift={shift} />
      <BottomActionBar>
        <ScheduledClockInButton shift={shift} clockInAnyway={clockInAnyway} goTo={goTo} {...props} />
      </BottomActionBar>
    </>
  );
}
