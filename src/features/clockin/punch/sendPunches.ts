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
  /** For what nobody waits for. */
  quietApi: ApiClient;
}

/**
 * Sends punches that belong together, hands over what the server has stored, and sends what the worker has answered on the
 * way. Fails as the call for the punches does. The drawer may have opened again while others were on their way: none go out
 * beside them, and when those say something else, it fails, too.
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

/** A gateway that has given up waiting for the server, or can't reach it, knows nothing of what that is doing. */
const GATEWAY_STATUSES = [502, 503, 504];

function isFromServer(error: unknown) {
  const { status } = error as Partial<ApiErrorBody>;
  return status !== undefined && !GATEWAY_STATUSES.includes(status);
}
