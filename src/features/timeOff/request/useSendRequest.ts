import { useState } from 'react';
import { parseUtcText } from '../../../core/dates/formatDates';
import { useOneAtATime } from '../../../core/platform/useOneAtATime';
import { readNumber } from '../../../core/rest/readRecords';
import { isUnsettled, sendOnce } from '../../../core/rest/sendOnce';
import { useAppContext } from '../../../core/session/AppContext';
import { type RequestsAnswer, readRequests } from '../api/readRequests';
import { usePostTimeOffRequestMutation } from '../api/timeOffApi';
import { describeRequests } from '../api/timeOffPaths';
import { type TimeOffRequest, type TimeOffRequestPayload, TimeOffRequestStatus } from '../api/timeOffRecords';

/** Sends a worker's request once. After a lost answer, the one that has arrived counts. */
export function useSendRequest(workerId: string) {
  const { quietApi } = useAppContext();
  const [post] = usePostTimeOffRequestMutation();
  const [progress, setProgress] = useState<'sending' | 'sent'>();

  // With another explanation it is the same request.
  const describe = (request: TimeOffRequestPayload) => ({ ...request, workerId, explanation: undefined });

  const send = useOneAtATime(async (request: TimeOffRequestPayload) => {
    setProgress('sending');
    try {
      const created = await sendOnce(
        describe(request),
        () => post({ timeOffRequestPayload: request, workerId }).unwrap(),
        async (earliest, countBefore) => {
          const stored = readRequests(await quietApi.get<RequestsAnswer>(describeRequests(workerId)));
          return stored
            .filter((one) => isSameRequest(one, request) && readCreation(one) > earliest)
            .sort((one, other) => readCreation(one) - readCreation(other))
            .slice(countBefore)
            .find(isOpen);
        },
      );
      setProgress('sent');
      return created;
    } catch (error) {
      setProgress(undefined);
      throw error;
    }
  });

  return {
    send,
    isSending: progress === 'sending',
    isSent: progress === 'sent',
    /** The server may have this very request already, without anybody knowing. */
    isUnsettled: (request?: TimeOffRequestPayload) => Boolean(request && isUnsettled(describe(request))),
  };
}

/** Whoever asks again after a no, or after taking it back, means a new request. */
const isOpen = ({ status }: TimeOffRequest) =>
  status !== TimeOffRequestStatus.CANCELED && status !== TimeOffRequestStatus.DECLINED;

const readCreation = ({ createdDate }: TimeOffRequest) => parseUtcText(createdDate ?? '').valueOf();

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
