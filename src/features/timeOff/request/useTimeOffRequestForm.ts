import { useEffect, useMemo, useState } from 'react';
import { useAppState } from '../../../core/session/AppContext';
import { describeRefusal } from '../../../core/session/describeRefusal';
import { i18n } from '../../../i18n/i18n';
import { useDraft } from '../../../ui/forms/useDraft';
import type { TimeOffRequest, TimeOffRequestPayload } from '../api/timeOffRecords';
import { useBalances } from '../api/useBalances';
import { NO_DATES } from '../dates/timeOffDates';
import { useLowestStartDate } from '../dates/useLowestStartDate';
import { buildCashOutRequest, buildTimeOffRequest, type TimeOffRequestValues } from './buildTimeOffRequest';
import { findReasonBalances } from './reasonBalances';
import { useDraftCheck } from './useDraftCheck';
import { useSendRequest } from './useSendRequest';

const NO_VALUES: TimeOffRequestValues = {
  explanation: '',
  timeOffReasonId: '',
  cashOutAmount: '',
  isCashOutEnabled: false,
};

const NOTHING = { values: NO_VALUES, dates: NO_DATES };

/** What a worker fills in, whether the server would take it, and how it is sent. `finish` gets the stored request. */
export function useTimeOffRequestForm(isCashOut: boolean, finish: (request: TimeOffRequest) => void) {
  const { businessLoaded } = useAppState();
  const balances = useBalances();
  const { workerId = '', isCascading } = balances;
  const [kept = NOTHING, keep] = useDraft(isCashOut ? 'cash-out' : 'time off', NOTHING);
  const [values, setValues] = useState(kept.values);
  const [dates, setDates] = useState(kept.dates);
  useEffect(() => keep({ values, dates }), [keep, values, dates]);
  const [failure, setFailure] = useState<{ draft?: TimeOffRequestPayload; message: string }>();
  const { send, isSending, isSent, isUnsettled } = useSendRequest(workerId);
  const [earlier, setEarlier] = useState<TimeOffRequest>();

  const { timeOffReasonId, cashOutAmount, isCashOutEnabled } = values;
  const reason = findReasonBalances(balances.data ?? [], timeOffReasonId, isCascading);
  const { canCashOut } = reason;
  const build = () => {
    if (!timeOffReasonId) return undefined;
    if (isCashOut) return buildCashOutRequest(values);
    return businessLoaded ? buildTimeOffRequest(values, dates, canCashOut) : undefined;
  };
  // biome-ignore lint/correctness/useExhaustiveDependencies: an explanation alone needs no new check at each letter.
  const draft = useMemo(build, [
    isCashOut,
    businessLoaded,
    canCashOut,
    dates,
    timeOffReasonId,
    cashOutAmount,
    isCashOutEnabled,
  ]);
  // Once the request is with the server, a check would find its days taken: by this very request.
  const check = useDraftCheck(isSending || isSent ? undefined : draft, workerId);
  // After a lost answer, this request may have taken the days, too: sending it again tells.
  const refusal = isUnsettled ? undefined : check.refusal;
  const config = useLowestStartDate(isCashOut ? '' : timeOffReasonId);

  async function submit() {
    const request = build();
    if (!request) {
      setFailure({ message: i18n.t('timeOff:new-request-error-message-invalid-form-values') });
      return;
    }
    try {
      const answer = await send(request);
      if (answer?.created) finish(answer.created);
      setEarlier(answer?.earlier);
    } catch (error) {
      setFailure({ draft, message: describeRefusal(error) });
    }
  }

  const isBusy = isSending || check.isChecking;
  // A message about a failure goes once the request has been changed.
  const failureMessage = failure?.draft === draft ? failure?.message : undefined;
  return {
    balances,
    reason,
    values,
    change: (fields: Partial<TimeOffRequestValues>) => setValues((current) => ({ ...current, ...fields })),
    dates,
    setDates,
    submit,
    /**
     * A request that was sent with other details, and has arrived although its answer got lost. The worker has to know
     * of it before the next one goes out.
     */
    earlier,
    isSending,
    isDisabled: !timeOffReasonId || balances.isFetching || config.isFetching || isBusy || Boolean(refusal),
    /** Somebody has tried to send the request without its days. */
    lacksDates: Boolean(failureMessage) && !draft,
    /** Why the request can't go out, or hasn't. */
    message: isBusy ? undefined : (refusal ?? failureMessage),
  };
}
