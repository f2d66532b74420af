import type { ApiClient } from '../../../core/rest/ApiClient';
import type { ApiErrorBody } from '../../../core/rest/apiRecords';
import { isRefusal } from '../../../core/rest/createApiClient';
import { shareRequest } from '../../../core/rest/shareRequest';
import { useAppContext } from '../../../core/session/AppContext';
import { useStoreDispatch } from '../../../core/store/hooks';
import type { ClockRecord } from '../../timekeeping/shared/clockRecords';
import { postClockRecords } from '../api/clockinCalls';
import { clocksAddRecords, selectClocks } from '../state/clocksSlice';
import { selectConsents } from '../state/consentsSlice';
import { selectMealWaiver } from '../state/mealWaiverSlice';
import { selectQuestionnaire } from '../state/questionnaireSlice';
import { type PunchAnswers, sendFollowUps } from './followUps';
import { forgetUnsettled, keepUnsettled, type SentPunches, saySame, takeAnswers } from './unsettledPunch';
import { describeLastPunch } from './WorkerError';

/**
 * Sends punches that belong together and adds them to the day. What the worker has answered on the way goes out with them.
 * Fails as the call for the punches does. The drawer may have opened again while others were on their way: none go out beside
 * them, and when those say something else, it fails, too.
 */
export function useStorePunches() {
  const { api, quietApi } = useAppContext();
  const dispatch = useStoreDispatch();
  return async (punches: ClockRecord[], cashTipAmount?: number) => {
    // The last answer may be newer than what the screen was drawn with.
    const state = dispatch((_, getState) => getState());
    const { waiverType } = selectMealWaiver(state);
    const sent: SentPunches = {
      workerId: selectClocks(state).worker.workerId ?? '',
      punches: punches.map((punch, index) => (index ? punch : { ...punch, waiverType, cashTipAmount })),
      last: selectClocks(state).records.at(-1),
      given: {
        consents: selectConsents(state).consents,
        survey: selectQuestionnaire(state).submission?.record,
      },
      sentAt: Date.now(),
    };
    let answers: PunchAnswers = { consents: [] };
    const { records, punches: counted } = await shareRequest(api, 'punches', async () => {
      const stored = await post(api, sent);
      answers = takeAnswers(sent);
      dispatch(clocksAddRecords({ records: stored }));
      return { records: stored, punches: sent.punches };
    });
    if (!saySame(counted, sent.punches)) throw describeLastPunch(records.at(-1));
    await sendFollowUps(quietApi, answers, records[0]?.clockInRecordId ?? null);
  };
}

async function post(api: ApiClient, sent: SentPunches) {
  keepUnsettled(sent, Date.now());
  try {
    const stored = await postClockRecords(api, sent.punches);
    if (!stored.length) throw new Error('The answer holds no punch');
    return stored;
  } catch (error) {
    if (isRefusal(error)) forgetUnsettled(sent.workerId);
    else keepUnsettled(sent, isFromServer(error) ? undefined : Date.now());
    throw error;
  }
}

/** A gateway that has given up waiting for the server, or can't reach it, knows nothing of what that is doing. */
const GATEWAY_STATUSES = [502, 503, 504];

function isFromServer(error: unknown) {
  const { status } = error as Partial<ApiErrorBody>;
  return status !== undefined && !GATEWAY_STATUSES.includes(status);
}
