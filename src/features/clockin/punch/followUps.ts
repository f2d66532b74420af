import type { ApiClient } from '../../../core/rest/ApiClient';
import type { ApiErrorBody } from '../../../core/rest/apiRecords';
import { isRefusal } from '../../../core/rest/createApiClient';
import { shareRequest } from '../../../core/rest/shareRequest';
import { appKeyValueStore } from '../../../core/storage/keyValueStores';
import { postConsents, postSurveys } from '../api/clockinCalls';
import type { ConsentRecord } from '../state/consentsSlice';
import type { QuestionnaireSubmission } from '../state/questionnaireRecords';

/** What a worker has answered on the way to a punch. It goes out after that, with its id. */
export interface PunchAnswers {
  consents: ConsentRecord[];
  survey?: QuestionnaireSubmission;
}

type FollowUp =
  | { workerId: string; consents: ConsentRecord[] }
  | { workerId: string; survey: Parameters<typeof postSurveys>[1][number] };

/** `sentAt`, in milliseconds, is absent once it has failed. */
type Owed = FollowUp & { sentAt?: number };

/** Holds what hasn't gone out yet, also when the web view closes before it has. */
const OWED = 'owedFollowUps';

/** The app shows several web views. What one has sent is no business of the others for so long. */
const LONGEST_WAY_MS = 60_000;

const readOwed = () => appKeyValueStore.get<Owed[]>(OWED) ?? [];

function readOthers(followUp: FollowUp) {
  const text = JSON.stringify(followUp);
  return readOwed().filter((owed) => JSON.stringify({ ...owed, sentAt: undefined }) !== text);
}

const keepOwed = (followUp: FollowUp, sentAt?: number) =>
  appKeyValueStore.set(OWED, [...readOthers(followUp), { ...followUp, sentAt }]);

/**
 * Sends answers with the id of their punch, or null where none follows. Never fails: the punch stands, whatever becomes of
 * them. What doesn't arrive is kept for `sendOwed`.
 */
export function sendFollowUps(api: ApiClient, { consents, survey }: PunchAnswers, punchId: string | null) {
  const followUps: FollowUp[] = [];
  if (consents[0]) {
    const records = consents.map((consent) => ({ ...consent, clockRecordId: punchId }));
    followUps.push({ workerId: consents[0].workerId, consents: records });
  }
  if (survey) followUps.push({ workerId: survey.workerId, survey: { ...survey, associableId: punchId } });
  return Promise.all(followUps.map((followUp) => send(api, followUp)));
}

/** Sends again, quietly, what a worker's earlier punches have left. */
export function sendOwed(api: ApiClient, workerId: string) {
  const isOnItsWay = ({ sentAt = 0 }: Owed) => Math.abs(Date.now() - sentAt) < LONGEST_WAY_MS;
  const left = readOwed().filter((owed) => owed.workerId === workerId && !isOnItsWay(owed));
  return Promise.all(left.map(({ sentAt, ...followUp }) => send(api, followUp as FollowUp)));
}

/** The clock may open again while they are on their way. */
const send = (api: ApiClient, followUp: FollowUp) =>
  shareRequest(api, `follow-up ${JSON.stringify(followUp)}`, () => post(api, followUp));

async function post(api: ApiClient, followUp: FollowUp) {
  keepOwed(followUp, Date.now());
  try {
    await ('survey' in followUp ? postSurveys(api, [followUp.survey]) : postConsents(api, followUp.consents));
  } catch (error) {
    // A session that has ended says nothing about the answers.
    if (!isRefusal(error) || (error as Partial<ApiErrorBody>).status === 401) return keepOwed(followUp);
  }
  appKeyValueStore.set(OWED, readOthers(followUp));
}
