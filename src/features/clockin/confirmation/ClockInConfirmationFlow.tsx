import { useEffect } from 'react';
import { Route, Routes, useLocation, useNavigate } from 'react-router';
import type { EventDetails } from '../../../core/bridge/integrationEvents';
import { useTexts } from '../../../i18n/useTexts';
import type { ClockType } from '../../timekeeping/shared/clockRecords';
import { ScheduledStartScreen } from '../start/ScheduledStartScreen';
import { ClockInRoute, type ClockInRouteState } from './ClockInRoute';
import { HaltedScreen } from './HaltedScreen';
import { LoadingRoute } from './LoadingRoute';
import { useFirstRoute } from './useFirstRoute';
import { useHeightReport } from './useHeightReport';

export interface ClockInConfirmationProps {
  clockType?: ClockType;
  destination?: ClockInRoute;
  onDone: (details?: EventDetails['clockInConfirmation:goToStatus']['details']) => void;
  onScreenChange: (height: number) => void;
  setLocationRequired: (isRequired: boolean) => void;
}

/** The screens of one action, from the first question to its end. */
export function ClockInConfirmationFlow(props: ClockInConfirmationProps) {
  const { clockType, destination, onDone, onScreenChange, setLocationRequired } = props;
  const { t } = useTexts('clockIn');
  const navigate = useNavigate();
  const { state } = useLocation();
  const firstRoute = useFirstRoute(clockType, destination);
  useHeightReport(onScreenChange);

  // biome-ignore lint/correctness/useExhaustiveDependencies: only another first route may lead away from a screen.
  useEffect(() => void navigate(firstRoute), [firstRoute]);

  const haltedTitle =
    clockType === 'ShiftBegin'
      ? t('confirmation-message-request-manager-approval')
      : t('global:not-available');
  return (
    <Routes>
      <Route path={ClockInRoute.Default} element={null} />
      <Route path={ClockInRoute.Loading} element={<LoadingRoute />} />
      <Route
        path={ClockInRoute.StartScheduled}
        element={<ScheduledStartScreen setLocationRequired={setLocationRequired} onDone={() => onDone()} />}
      />
      <Route
        path={ClockInRoute.WarningTooFar}
        element={
          <HaltedScreen
            title={t('confirmation-title-warning-far-clock-in')}
            message={t('confirmation-message-move-closer')}
            onClose={() => navigate((state as ClockInRouteState)?.origin ?? ClockInRoute.Default, { state })}
          />
        }
      />
      <Route path="*" element={<HaltedScreen title={haltedTitle} onClose={() => onDone()} />} />
    </Routes>
  );
}
