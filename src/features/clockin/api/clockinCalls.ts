import type { ApiClient } from '../../../core/rest/ApiClient';
import { callPath } from '../../../core/rest/callPath';
import { readRecord, readRecords } from '../../../core/rest/readRecords';
import type { ClockInWorker, ClockRecord, Shift } from '../../timekeeping/shared/clockRecords';
import { readShifts } from '../../timekeeping/shared/readShifts';
import type { DevicePosition } from '../events';
import type { ConsentRecord } from '../state/consentsSlice';
import type {
  Questionnaire,
  QuestionnaireAnswer,
  QuestionnaireAssociation,
  QuestionnaireSubmission,
} from '../state/questionnaireRecords';
import { describeQuestionnaireAssociations, describeSurveys } from './questionnairePaths';

/** Where the device is. What the host doesn't know is absent. */
export type Position = Partial<DevicePosition & { isEnabled: boolean }>;

export type RatingCause = 'TooBusy' | 'SomeoneAbsence' | 'Other';

export interface ShiftRating {
  workerId: string;
  /** The last punch of the shift. */
  clockInRecordId: string;
  good: boolean;
  /** Why the shift was bad. Absent for a good one. */
  cause?: RatingCause;
}

/** Answers that a worker has given today. */
export interface Survey {
  questionnaireId: string;
  answers: QuestionnaireAnswer[];
}

interface ClocksAnswer {
  record: {
    records?: ClockRecord[];
    /** The fields of `shift` win over those beside it. */
    shifts?: { shift?: Partial<Shift>; [field: string]: unknown }[];
    worker: ClockInWorker;
    permissions?: unknown;
  };
}

/** The worker who has signed in, their punches and the shifts around now. Fails when the answer names no worker. */
export async function fetchMyClocks(api: ApiClient) {
  const { record } = await api.get<ClocksAnswer>('ta/timesheets/clocks/me');
  if (!record.worker.workerId) throw new Error('The answer names no worker');
  const shifts = readRecords(record.shifts).map(({ shift, ...others }) => ({ ...others, ...shift }) as Shift);
  const worker = readRecord(record.worker, { assignableWorkerRoles: [] });
  return {
    records: readRecords(record.records).filter(({ clockType }) => clockType),
    shifts: readShifts(shifts),
    worker: { ...worker, permissions: record.permissions },
  };
}

export async function postClockRecords(api: ApiClient, records: ClockRecord[]) {
  const answer = await api.post<{ records?: ClockRecord[] }>('v3/clockin/records', { records });
  return readRecords(answer.records);
}

export function postConsents(api: ApiClient, records: ConsentRecord[]) {
  return api.post('ta/timesheets/assessViolations', { records });
}

/** Asks whether somebody at this position may punch at the location. */
export function validatePosition(api: ApiClient, clockInLocation: string, position: Position) {
  const record = { clockInLocation, ...position };
  return api.post<{ errorString?: string }>('clockin/validate', { valid: true, level: 'Enterprise', record });
}

export function postRating(api: ApiClient, rating: ShiftRating) {
  return api.post('clockin/rate', { records: [rating] });
}

export async function fetchQuestionnaireAssociations(api: ApiClient, businessId: string) {
  const path = describeQuestionnaireAssociations(businessId);
  const { records } = await api.get<{ records?: QuestionnaireAssociation[] }>(path);
  return readRecords(records, { cond: [] });
}

export async function fetchSurveys(api: ApiClient, workerId: string, year: number, dayOfTheYear: number) {
  const path = describeSurveys(workerId, year, dayOfTheYear);
  const { records } = await api.get<{ records?: Survey[] }>(path);
  return readRecords(records, { answers: [] });
}

export async function fetchQuestionnaire(api: ApiClient, questionnaireId: string) {
  const path = callPath`questionnaires/${questionnaireId}`;
  const { record } = await api.get<{ record: Questionnaire }>(path, { publishedOnly: true });
  const questions = readRecords(record.questions).map((question) => ({
    ...question,
    options: readRecords(question.options),
  }));
  return { ...record, questions, questionnaireId };
}

/** `associableId` names the punch to which the answers belong. It is null where none follows them. */
export function postSurveys(
  api: ApiClient,
  records: (QuestionnaireSubmission & { associableId: string | null })[],
) {
  return api.post('questionnaires/survey', { records });
}
