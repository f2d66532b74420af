import { useCallback, useState } from 'react';
import { INTEGRATION_EVENTS } from '../../../core/bridge/integrationEvents';
import { useIntegrationEvent } from '../../../core/bridge/useIntegrationEvent';
import { useSeenAgain } from '../../../core/platform/useSeenAgain';
import { isRefusal } from '../../../core/rest/createApiClient';
import { useLoad } from '../../../core/rest/useLoad';
import { useShared } from '../../../core/rest/useShared';
import { useAppContext } from '../../../core/session/AppContext';
import { describeRefusal } from '../../../core/session/describeRefusal';
import { useStoreSelector } from '../../../core/store/hooks';
import { keepLoading } from '../../../loading/keepLoading';
import { fetchAttestationConfig } from '../../timekeeping/api/settingsCalls';
import { fetchAutoAttestations, postAutoAttest } from '../api/payPeriodCalls';
import { useIsOwnTimesheet } from '../cards/useIsOwnTimesheet';
import { useRetryWith } from '../cards/useRetryWith';
import { selectTimesheets } from '../state/timesheetsSlice';

/**
 * The days that whoever has signed in has yet to attest, where the employer lets them do so with one tap. They don't
 * show among the timesheets of somebody else, whose days they would pass for.
 */
export function useAutoAttestation(shownWorkerId?: string) {
  const { api, appState } = useAppContext();
  const memberId = appState.profile?.memberId ?? '';
  const isOwnTimesheet = useIsOwnTimesheet(shownWorkerId);
  const config = useShared(fetchAttestationConfig, memberId);
  const loadPending = useCallback(async () => {
    const askedAt = performance.now();
    // Few workers see this view, so its code loads with the days: without it, they could not show.
    const parts = [
      fetchAutoAttestations(api, memberId),
      keepLoading(() => import('./AutoAttestationView')),
    ] as const;
    const [{ record }, { AutoAttestationView }] = await Promise.all(parts);
    const attestations = (record?.timesheetAssessApi ?? []).filter(Boolean);
    return { count: record?.pendingAttestationCount, attestations, askedAt, View: AutoAttestationView };
  }, [api, memberId]);
  const isOffered = isOwnTimesheet && Boolean(config.data?.record?.enableAutoAttestation);
  const pending = useLoad(loadPending, isOffered);
  const [progress, setProgress] = useState<'sending' | { failure: string; mayHaveArrived: boolean }>();
  // When the days were last attested or put off. An answer that was asked for earlier may still hold them as due.
  const [settledAt, setSettledAt] = useState(0);
  const settle = () => setSettledAt(performance.now());

  const { reload } = pending;
  const askForNewDays = useCallback(() => isOffered && reload(), [isOffered, reload]);
  useIntegrationEvent(INTEGRATION_EVENTS.timesheet.reload, askForNewDays);
  useSeenAgain(askForNewDays);

  const answer = useStoreSelector(selectTimesheets);
  useRetryWith(answer, config.hasFailed, config.reload);
  useRetryWith(answer, pending.hasFailed, pending.reload);

  const { count, attestations = [], askedAt = 0, View } = pending.data ?? {};
  const mayHaveArrived = typeof progress === 'object' && progress.mayHaveArrived;

  async function attest() {
    if (progress === 'sending') return;
    setProgress('sending');
    try {
      // After a lost answer, the server may have some of the days attested already. Days that only its new list has
      // stay out: the worker hasn't seen their hours.
      const due = mayHaveArrived ? (await loadPending()).attestations : attestations;
      const dueIds = due.map(({ timesheetId }) => timesheetId);
      const records = attestations
        .filter(({ timesheetId }) => dueIds.includes(timesheetId))
        .map(({ timesheetId }) => ({ timesheetId, action: 'AutoAttested' as const }));
      if (records.length) await postAutoAttest(api, memberId, records);
      settle();
      setProgress(undefined);
    } catch (error) {
      const isUnsettled = !isRefusal(error);
      if (isUnsettled) await reload();
      setProgress({ failure: describeRefusal(error), mayHaveArrived: mayHaveArrived || isUnsettled });
    }
  }

  const isDue = count && attestations.length && askedAt > settledAt;
  return {
    /** Shows the days while they are due. */
    View: isDue ? View : undefined,
    config: config.data?.record,
    attestations,
    isSending: progress === 'sending',
    /** Why the days could not be attested. */
    failure: typeof progress === 'object' ? progress.failure : undefined,
    attest,
    /** Shows the timesheets all the same: a day that the server refuses must not bar them for good. */
    postpone: settle,
  };
}
