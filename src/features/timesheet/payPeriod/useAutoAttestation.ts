import { useCallback, useEffect, useState } from 'react';
import { useAppContext } from '../../../core/session/AppContext';
import type { Profile } from '../../../core/session/sessionRecords';
import { useStoreSelector } from '../../../core/store/hooks';
import { useAttestationConfig } from '../../timekeeping/shared/useAttestationConfig';
import { useLatestCall } from '../../timekeeping/shared/useLatestCall';
import { fetchAutoAttestations, postAutoAttest } from '../api/payPeriodCalls';
import { useRetryWith } from '../cards/useRetryWith';

/**
 * The days that whoever has signed in has yet to attest, where the employer lets them do so with one tap. They don't
 * show among the timesheets of somebody else, whose days they would pass for.
 */
export function useAutoAttestation(shownWorkerId?: string) {
  const { api, appState } = useAppContext();
  const { memberId, workerId }: Partial<Profile> = appState.profile ?? {};
  const isOwnTimesheet = !shownWorkerId || shownWorkerId === memberId || shownWorkerId === workerId;
  const [config, loadConfig] = useAttestationConfig();
  const [pending, loadPending] = useLatestCall(
    useCallback(
      async (workerId: string) => {
        // Few workers see this view. Days without it are as good as not loaded.
        const parts = [fetchAutoAttestations(api, workerId), import('./AutoAttestationView')] as const;
        const [{ record }, { AutoAttestationView }] = await Promise.all(parts);
        return { ...record, View: AutoAttestationView };
      },
      [api],
    ),
  );
  const [progress, setProgress] = useState<'sending' | 'failed' | 'done'>();

  const isOffered = config.value?.record?.enableAutoAttestation;
  useEffect(() => {
    if (memberId) loadConfig(memberId);
  }, [memberId, loadConfig]);
  useEffect(() => {
    if (memberId && isOffered) loadPending(memberId);
  }, [memberId, isOffered, loadPending]);

  const answer = useStoreSelector(({ timesheets }) => timesheets);
  useRetryWith(answer, Boolean(config.error), () => loadConfig(memberId));
  useRetryWith(answer, Boolean(pending.error), () => loadPending(memberId ?? ''));

  const { pendingAttestationCount, timesheetAssessApi, View } = pending.value ?? {};
  const attestations = (timesheetAssessApi ?? []).filter(Boolean);

  async function attest() {
    if (progress === 'sending') return;
    setProgress('sending');
    const records = attestations.map(({ timesheetId }) => ({ timesheetId, action: 'AutoAttested' as const }));
    try {
      await postAutoAttest(api, memberId ?? '', records);
      setProgress('done');
    } catch {
      setProgress('failed');
    }
  }

  const isDue = isOwnTimesheet && pendingAttestationCount && attestations.length && progress !== 'done';
  return {
    /** Shows the days while they are due. */
    View: isDue ? View : undefined,
    config: config.value?.record,
    attestations,
    isSending: progress === 'sending',
    hasFailed: progress === 'failed',
    attest,
    /** For a day that the server refuses: the timesheets must not be out of reach for good. */
    postpone: () => setProgress('done'),
  };
}
