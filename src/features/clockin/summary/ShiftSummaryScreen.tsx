/*
 * Shows the finished shift: a header with the worked time, a timeline for each of its runs, and at
 * the bottom the rating buttons or a plain done button, as the location's config says. Until
 * clocks, roles and config are loaded, only the loading screen is drawn. The host is told of the
 * summary on mount, and the flow is left through onDone.
 */
import { useEffect } from 'react';
import { dispatchIntegrationEvent } from '../../../core/bridge/bridge';
import { INTEGRATION_EVENTS } from '../../../core/bridge/integrationEvents';
import { useTexts } from '../../../i18n/useTexts';
import { useLocationTAConfig } from '../../timekeeping/shared/useLocationTAConfig';
import { useEnterpriseWorkerRoles } from '../../timekeeping/shared/useWorkerRoles';
import { useClockStore } from '../clocks/useClockStore';
import type { ClockInConfirmationProps } from '../confirmation/ClockInConfirmationFlow';
import { ActionButton } from '../parts/ActionButton';
import { BottomActionBar } from '../parts/BottomActionBar';
import { ClockInLoadingScreen } from '../parts/ClockInLoadingScreen';
import { ShiftRunView } from '../timeline/ShiftRunView';
import { formatWorkedDuration } from './formatWorkedDuration';
import { RatingButtons } from './RatingButtons';
import { SummaryLabel } from './SummaryLabel';
import { useEndWithRating } from './useEndWithRating';
import { WorkerHeader } from './WorkerHeader';

/** What the worker has done in the shift that has just ended. */
export function ShiftSummaryScreen({ onDone }: Pick<ClockInConfirmationProps, 'onDone'>) {
  const { t } = useTexts('clockIn');
  const { current, lastShift, workedMinutes, isReady } = useClockStore();
  const roles = useEnterpriseWorkerRoles();
  const config = useLocationTAConfig(current?.locationId);
  const { end } = useEndWithRating(onDone);

  // Stands above the early return, as hooks must, so the host hears of the summary even while the
  // loading screen still shows.
  useEffect(() => dispatchIntegrationEvent(INTEGRATION_EVENTS.clockInConfirmation.onClockOutSummary), []);

  if (!isReady || roles.isLoading || config.isLoading) return <ClockInLoadingScreen />;
  // The formatter takes its words already translated. It keeps whole hours only: 150 minutes give
  // 2 and the word for hours.
  const worked = formatWorkedDuration(workedMinutes, {
    minutes: t('time-label-minutes'),
    hour: t('time-label-hour'),
    hours: t('time-label-hours'),
  });
  // After a clock-out, `useCurrentShift` may give the next shift.
  const [{ shift } = {}] = lastShift;
  // An empty lastShift or a run without a shift leaves this falsy, and the subtitle is left out. A
  // shift with no reason, or with one other than LateClockIn, counts as in time.
  const cameInTime = shift && shift.reason !== 'LateClockIn';
  return (
    <>
      <WorkerHeader
        title={t('shift-summary-title', { duration: worked })}
        subtitle={cameInTime ? t('shift-summary-subtitle') : undefined}
      />
      <SummaryLabel />
      {lastShift.map((run) => (
        <ShiftRunView key={run.progress[0]?.clockInRecordId} run={run} />
      ))}
      <BottomActionBar>
        {config.enableRateShift ? (
          <RatingButtons onDone={onDone} />
        ) : (
          <ActionButton onClick={end}>{t('button-label-done')}</ActionButton>
        )}
      </BottomActionBar>
    </>
  );
}
