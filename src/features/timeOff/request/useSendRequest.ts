import { useState } from 'react';
import { useOneAtATime } from '../../../core/platform/useOneAtATime';
import { hasComeSince, noteKnown } from '../../../core/rest/knownRecords';
import { readNumber } from '../../../core/rest/readRecords';
import { isUnsettled, sendOnce } from '../../../core/rest/sendOnce';
import { useAppContext } from '../../../core/session/AppContext';
import { type RequestsAnswer, readRequests } from '../api/readRequests';
import { usePostTimeOffRequestMutation } from '../api/timeOffApi';
import { describeRequests } from '../api/timeOffPaths';
import { type TimeOffRequest, type TimeOffRequestPayload, TimeOffRequestStatus } from '../api/timeOffRecords';
import { useTimeOffRequests } from '../requests/useTimeOffRequests';

/** What has come of a request: it was created, or an earlier one with other details is there. */
interface Outcome {
  created?: TimeOffRequest;
  earlier?: TimeOffRequest;
}

/**
 * Sends a worker's request once, also when somebody tries again after a lost answer: if the request has arrived, that
 * one counts. If the worker has changed it since, nothing is sent before they know of the earlier one.
 */
export function useSendRequest(workerId: string) {
  const { quietApi } = useAppContext();
  const [post] = usePostTimeOffRequestMutation();
  const { requests } = useTimeOffRequests();
  const [progress, setProgress] = useState<'sending' | 'sent'>();
  const name = `time off of ${workerId}`;

  const fetchRequests = async () =>
    readRequests(await quietApi.get<RequestsAnswer>(describeRequests(workerId)));

  const send = useOneAtATime(async (request: TimeOffRequestPayload) => {
    setProgress('sending');
    try {
      const outcome = await sendOnce({
        name,
        sent: { ...request, explanation: '' },
        noteBefore: () => noteKnown(requests),
        send: async (): Promise<Outcome> => ({
          created: await post({ timeOffRequestPayload: request, workerId }).unwrap(),
        }),
        async findArrived(tries, before) {
          const arrived = (await fetchRequests()).find(
            (one) =>
              isOpen(one) && hasComeSince(one, before) && tries.some(({ sent }) => isSameRequest(one, sent)),
          );
          return arrived && (isSameRequest(arrived, request) ? { created: arrived } : { earlier: arrived });
        },
      });
      setProgress(outcome.created && 'sent');
      return outcome;
    } catch (error) {
      setProgress(undefined);
      throw error;
    }
  });

  return {
    send,
    isSending: progress === 'sending',
    isSent: progress === 'sent',
    /** An answer got lost, and the server may have the request already. */
    isUnsettled: isUnsettled(name),
  };
}

/** Somebody who asks again for days that were declined or taken back means a new request. */
const isOpen = ({ status }: TimeOffRequest) =>
  status !== TimeOffRequestStatus.CANCELED && status !== TimeOffRequestStatus.DECLINED;

function isSameRequest(stored: TimeOffRequest, sent: TimeOffRequestPayload) {
  const { startDateTime, endDateTime, cashOutAmount, timeOffReasonType } = stored;
  return (
    [stored.timeOffReasonId, timeOffReasonType?.objectId].includes(sent.timeOffReasonId) &&
    (readNumber(startDateTime) ?? null) === sent.startDateTime &&
    (readNumber(endDateTime) ?? null) === sent.endDateTime &&
    // The server counts minutes, people write hours.
    (readNumber(cashOutAmount) ?? 0) === Math.round(Number(sent.cashOutAmount) * 60)
  );
}
