import type { ApiClient } from '../../../core/rest/ApiClient';
import type { ApiErrorBody } from '../../../core/rest/apiRecords';
import { isRefusal } from '../../../core/rest/createApiClient';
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
type Sent = FollowUp & { sentAt?: number; hasArrived?: boolean };

/** Holds what hasn't gone out yet, also when the web view closes before it has, and what has just arrived. */
const OWED = 'owedFollowUps';

/** The app shows several web views, and two may have the same to send. What one has sent is done for the others for so long. */
const LONGEST_WAY_MS = 60_000;

const isRecent = ({ sentAt = 0 }: Sent) => Math.abs(Date.now() - sentAt) < LONGEST_WAY_MS;

const readSent = () =>
  (appKeyValueStore.get<Sent[]>(OWED) ?? []).filter((sent) => !sent.hasArrived || isRecent(sent));

const isSame = (followUp: FollowUp) => {
  const text = JSON.stringify(followUp);
  return ({ sentAt, hasArrived, ...other }: Sent) => JSON.stringify(other) === text;
};

function keep(followUp: FollowUp, state: Pick<Sent, 'sentAt' | 'hasArrived'>) {
  const is = isSame(followUp);
  appKeyValueStore.set(OWED, [...readSent().filter((sent) => !is(sent)), { ...followUp, ...state }]);
}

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
  const left = readSent().filter((sent) => sent.workerId === workerId);
  return Promise.all(left.map(({ sentAt, hasArrived, ...followUp }) => send(api, followUp as FollowUp)));
}

async function send(api: ApiClient, followUp: FollowUp) {
  const known = readSent().find(isSame(followUp));
  if (known && isRecent(known)) return;
  const sentAt = Date.now();
  keep(followUp, { sentAt });
  try {
    await ('survey' in followUp ? postSurveys(api, [followUp.survey]) : postConsents(api, followUp.consents));
  } catch (error) {
    // A session that has ended says nothing about the answers.
    if (!isRefusal(error) || (error as Partial<ApiErrorBody>).status === 401) return keep(followUp, {});
  }
  keep(followUp, { sentAt, hasArrived: true });
}
