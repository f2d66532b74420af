import Divider from '@mui/material/Divider';
import { useState } from 'react';
import { useLocation, useNavigate } from 'react-router';
import { ErrorView } from '../../../ui/feedback/ErrorView';
import type { Shift } from '../../timekeeping/shared/clockRecords';
import { useLocationTAConfig } from '../../timekeeping/shared/useLocationTAConfig';
import { useEnterpriseWorkerRoles } from '../../timekeeping/shared/useWorkerRoles';
import { useQuestionnaireAssociations } from '../checks/useQuestionnaireAssociations';
import { useCurrentShift } from '../clocks/useCurrentShift';
import { ClockInRoute, type ClockInRouteState } from '../confirmation/ClockInRoute';
import { BottomActionBar } from '../parts/BottomActionBar';
import { ClockInLoadingScreen } from '../parts/ClockInLoadingScreen';
import { ClockInTimingNotice } from './ClockInTimingNotice';
import { ClockInTitle } from './ClockInTitle';
import { ScheduledClockInButton } from './ScheduledClockInButton';
import { ScheduledShiftCard } from './ScheduledShiftCard';

interface ScheduledStartScreenProps {
  setLocationRequired: (isRequired: boolean) => void;
  onDone: () => void;
}

/** Clocks in to a planned shift, once all is there that decides how. */
export function ScheduledStartScreen(props: ScheduledStartScreenProps) {
  // The punch itself makes another shift the current one: the worker goes on seeing what they have confirmed.
  const [shift] = useState(useCurrentShift());
  const { businessId } = shift;
  const config = useLocationTAConfig(businessId);
  const questionnaires = useQuestionnaireAssociations(businessId, 'ShiftBegin');
  const roles = useEnterpriseWorkerRoles();
  if (config.hasFailed || questionnaires.hasFailed) {
    const reload = () =>
      Promise.all([config.hasFailed && config.reload(), questionnaires.hasFailed && questionnaires.reload()]);
    return <ErrorView reload={reload} height={300} />;
  }
  if (config.isLoading || questionnaires.isLoading || roles.isLoading) return <ClockInLoadingScreen />;
  return <ScheduledStart shift={shift} {...props} />;
}

function ScheduledStart({ shift, ...props }: ScheduledStartScreenProps & { shift: Partial<Shift> }) {
  const navigate = useNavigate();
  const { clockInAnyway } = (useLocation().state ?? {}) as ClockInRouteState;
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
      <ScheduledShiftCard shift={shift} />
      <Divider />
      <ClockInTimingNotice shift={shift} />
      <BottomActionBar>
        <ScheduledClockInButton shift={shift} clockInAnyway={clockInAnyway} goTo={goTo} {...props} />
      </BottomActionBar>
    </>
  );
}
