/*
 * Ends a transfer with a greeting, the latest runs of the current shift and a button that closes
 * the screen through `onDone`. The worker, the shift and the roles come from hooks, so the screen
 * renders again as they change.
 */
import { useTexts } from '../../../i18n/useTexts';
import { useEnterpriseWorkerRoles } from '../../timekeeping/shared/useWorkerRoles';
import { useClockInWorker } from '../clocks/useClockStore';
import { useCurrentShift } from '../clocks/useCurrentShift';
import { ActionButton } from '../parts/ActionButton';
import { BottomActionBar } from '../parts/BottomActionBar';
import { ClockInLoadingScreen } from '../parts/ClockInLoadingScreen';
import { SummaryLabel } from '../summary/SummaryLabel';
import { WorkerHeader } from '../summary/WorkerHeader';
import { ShiftRunView } from '../timeline/ShiftRunView';

/** What the worker has left, and what they have begun. */
export function TransferSummaryScreen({ onDone }: { onDone: (details: object) => void }) {
  const { t } = useTexts('clockIn');
  const { firstName, isReady } = useClockInWorker();
  const { progress } = useCurrentShift();
  const roles = useEnterpriseWorkerRoles();
  // Of the roles, this screen reads only whether they are still loading.
  if (!isReady || roles.isLoading) return <ClockInLoadingScreen />;
  // A negative start counts from the end: of runs A, B and C, B and C are shown, in that order. A
  // single run is shown alone.
  return (
    <>
      <WorkerHeader title={t('shift-summary-thank-you', { name: firstName })} />
      <SummaryLabel />
      {progress.slice(-2).map((run) => (
        <ShiftRunView key={run.progress[0]?.clockInRecordId} run={run} />
      ))}
      <BottomActionBar>
        <ActionButton onClick={() => onDone({})}>{t('button-label-close')}</ActionButton>
      </BottomActionBar>
    </>
  );
}
