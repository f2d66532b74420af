import type { ApiClient } from '../../../core/rest/ApiClient';
import type { ApiErrorBody } from '../../../core/rest/apiRecords';
import { isRefusal } from '../../../core/rest/createApiClient';
import { shareRequest } from '../../../core/rest/shareRequest';
import type { ClockRecord } from '../../timekeeping/shared/clockRecords';
import { postClockRecords } from '../api/clockinCalls';
import {
  forgetUnsettled,
  keepUnsettled,
  LONGEST_WAY_MS,
  LONGEST_WORK_MS,
  type SentPunches,
  saySame,
  sendAnswers,
} from './unsettledPunch';
import { describeLastPunch } from './WorkerError';

interface Clients {
  api: ApiClient;
  /** For calls that fail without a word to the worker. */
  quietApi: ApiClient;
}

/**
 * Sends punches that belong together, hands what the server has stored to `take`, and sends what the worker has
 * answered before. Fails as the call for the punches does.
 *
 * The drawer may have opened again while earlier punches were on their way. Then it waits for those, and sends none
 * beside them. If they aren't the same, it fails, too.
 */
export async function sendPunches(
  { api, quietApi }: Clients,
  sent: SentPunches,
  take: (stored: ClockRecord[]) => void,
) {
  const { records, counted } = await shareRequest(api, 'punches', async () => {
    const stored = await post(api, sent);
    take(stored);
    return { records: stored, counted: sent };
  });
  if (!saySame(counted.punches, sent.punches)) throw describeLastPunch(records.at(-1));
  await sendAnswers(quietApi, counted, records[0]?.clockInRecordId ?? null);
}

async function post(api: ApiClient, sent: SentPunches) {
  keepUnsettled(sent, LONGEST_WAY_MS);
  try {
    const stored = await postClockRecords(api, sent.punches);
    if (!stored.length) throw new Error('The answer holds no punch');
    return stored;
  } catch (error) {
    if (isRefusal(error)) forgetUnsettled(sent.workerId);
    else keepUnsettled(sent, isFromServer(error) ? undefined : LONGEST_WORK_MS);
    throw error;
  }
}

/** A gateway that can't reach the server, or has given up waiting for it, doesn't know whether it stores the punch. */
const GATEWAY_STATUSES = [502, 503, 504];

function isFromServer(error: unknown) {
  const { status } = error as Partial<ApiErrorBody>;
  return status !== undefined && !GATEWAY_STATUSES.includes(status);
}
