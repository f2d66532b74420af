import type { ApiClient } from '../../../core/rest/ApiClient';
import type { ApiErrorBody } from '../../../core/rest/apiRecords';
import { isRefusal } from '../../../core/rest/createApiClient';
import { appKeyValueStore } from '../../../core/storage/keyValueStores';
import { openPersonStore } from '../../../core/storage/openPersonStore';
import { postConsents, postSurveys } from '../api/clockinCalls';
import type { ConsentRecord } from '../state/consentsSlice';
import type { QuestionnaireSubmission } from '../state/questionnaireRecords';

/** What a worker has answered before a punch. It goes out after the punch, with the id that this has got. */
export interface PunchAnswers {
  consents: ConsentRecord[];
  survey?: QuestionnaireSubmission;
}

type FollowUp =
  | { workerId: string; consents: ConsentRecord[] }
  | { workerId: string; survey: Parameters<typeof postSurveys>[1][number] };

/** `sentAt` is in milliseconds, and absent after a failure. */
type Sent = FollowUp & { sentAt?: number; hasArrived?: boolean };

/** Keeps follow-ups until they have arrived, for the web view may close before, and a little longer. */
const FOLLOW_UPS = 'followUps';

/**
 * Pages of earlier releases keep everybody's here, and send again whatever they find. The app may have one open still, so
 * what has arrived must not stand here.
 */
const EARLIER = 'owedFollowUps';

/** Two web views may have the same follow-up to send. For so long after one has sent it, the other one doesn't. */
const KEEP_SENT_MS = 60_000;

const isRecent = ({ sentAt = 0 }: Sent) => Math.abs(Date.now() - sentAt) < KEEP_SENT_MS;

const readSent = (workerId: string) =>
  (openPersonStore(workerId).get<Sent[]>(FOLLOW_UPS) ?? []).filter(
    (sent) => !sent.hasArrived || isRecent(sent),
  );

function takeEarlier(workerId: string) {
  const earlier = appKeyValueStore.get<Sent[]>(EARLIER) ?? [];
  const isOwn = (followUp: Sent) => followUp.workerId === workerId;
  if (earlier.some(isOwn)) {
    appKeyValueStore.set(
      EARLIER,
      earlier.filter((followUp) => !isOwn(followUp)),
    );
  }
  return earlier.filter(isOwn);
}

const isSame = (followUp: FollowUp) => {
  const text = JSON.stringify(followUp);
  return ({ sentAt, hasArrived, ...other }: Sent) => JSON.stringify(other) === text;
};

function keep(followUp: FollowUp, state: Pick<Sent, 'sentAt' | 'hasArrived'>) {
  const is = isSame(followUp);
  const others = readSent(followUp.workerId).filter((sent) => !is(sent));
  openPersonStore(followUp.workerId).set(FOLLOW_UPS, [...others, { ...followUp, ...state }]);
}

/**
 * Sends answers with the id of their punch, or null where none follows. Never fails: the punch stands, whatever becomes
 * of them. What doesn't arrive is kept for `sendOwed`.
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

/** Sends again the answers from before a worker's earlier punches that haven't arrived. */
export function sendOwed(api: ApiClient, workerId: string) {
  const left = [...readSent(workerId), ...takeEarlier(workerId)];
  return Promise.all(left.map(({ sentAt, hasArrived, ...followUp }) => send(api, followUp as FollowUp)));
}

async function send(api: ApiClient, followUp: FollowUp) {
  const known = readSent(followUp.workerId).find(isSame(followUp));
  if (known && isRecent(known)) return;
  const sentAt = Date.now();
  keep(followUp, { sentAt });
  try {
    await ('survey' in followUp ? postSurveys(api, [followUp.survey]) : postConsents(api, followUp.consents));
  } catch (error) {
    // A refusal is final, but for 401: then only the session has ended.
    if (!isRefusal(error) || (error as Partial<ApiErrorBody>).status === 401) return keep(followUp, {});
  }
  keep(followUp, { sentAt, hasArrived: true });
}
