import type { ApiClient } from '../../../core/rest/ApiClient';
import type { ApiErrorBody } from '../../../core/rest/apiRecords';
import { callPath } from '../../../core/rest/callPath';
import { isRefusal } from '../../../core/rest/createApiClient';
import { readNumber, readNumbers, readRecord, readRecords } from '../../../core/rest/readRecords';
import { type PageAnswer, type RecordPage, toRecordPage } from '../../../core/rest/recordPages';
import type { AppState } from '../../../core/session/sessionRecords';
import { ClientErrorStatus } from '../../../core/store/errorStatus';
import { findEarlyAnswer } from '../../../core/store/findEarlyAnswer';
import type { Sender } from '../../content/api/contentRecords';
import { readPoll } from '../../content/shared/poll/readPoll';
import { FIRST_ANNOUNCEMENTS_PATH } from '../api/askForAnnouncements';
import type { TargetedAnnouncement } from '../state/announcementsState';
import type { SentAnnouncement } from './composer/announcementFields';

/** Also the size of a page of recipients. */
const ANNOUNCEMENTS_PAGE_SIZE = 20;

const PATH = 'v1.1/messaging/targetedAnnouncements';

const pathOf = (id: string) => callPath`v1.1/messaging/targetedAnnouncements/${id}`;

const NO_COUNTS = { reactionCount: 0, acknowledgementCount: 0, readCount: 0 };

const readAnnouncement = (announcement: TargetedAnnouncement): TargetedAnnouncement => ({
  ...readRecord(announcement, NO_COUNTS),
  poll: readPoll(announcement.poll),
});

const readPage = (answer: PageAnswer<TargetedAnnouncement>, page: number) =>
  toRecordPage(
    answer,
    page,
    ({ objectId }) => objectId,
    (records) => readRecords(records).map(readAnnouncement),
  );

export async function fetchTargetedAnnouncements(api: ApiClient, page: number, typedText: string) {
  const searchText = typedText.trim();
  const answer = await api.get<PageAnswer<TargetedAnnouncement>>(searchText ? `${PATH}/search` : PATH, {
    searchText: searchText || undefined,
    page,
    size: ANNOUNCEMENTS_PAGE_SIZE,
  });
  return readPage(answer, page);
}

/**
 * The first page, if its early answer is there and whole. A broken one is left to the call itself, which reports it.
 */
export function findFirstAnnouncements(appState: AppState): RecordPage<TargetedAnnouncement> | undefined {
  const answer = findEarlyAnswer<PageAnswer<TargetedAnnouncement>>(FIRST_ANNOUNCEMENTS_PATH, appState);
  return answer?._metadata && answer.records ? readPage(answer, 0) : undefined;
}

/** Gives a page with only this announcement. Where it isn't for this person, it fails as if there were none. */
export async function fetchTargetedAnnouncement(
  api: ApiClient,
  id: string,
): Promise<RecordPage<TargetedAnnouncement>> {
  const { record } = await api.get<{ record?: TargetedAnnouncement | null }>(pathOf(id));
  if (record === null) throw { status: ClientErrorStatus.NotFound } satisfies ApiErrorBody;
  if (!record) throw new Error('The answer holds no announcement');
  const meta = { page: 1, pageSize: 1, total: 1, pageCount: 1 };
  return {
    meta,
    list: [id],
    entities: { [id]: { hidden: false, ...readAnnouncement(record), objectId: id } },
  };
}

/** Whether the server has no such announcement for this person: another try would change nothing. */
export function isUnavailable(error: unknown) {
  const { status } = (error ?? {}) as Partial<ApiErrorBody>;
  return status === ClientErrorStatus.NotFound || status === ClientErrorStatus.Forbidden;
}

export const createTargetedAnnouncement = (api: ApiClient, record: SentAnnouncement) =>
  api.post(PATH, { record });

/** Gives the announcement as it is stored now. */
export async function updateTargetedAnnouncement(api: ApiClient, id: string, record: SentAnnouncement) {
  return (await api.put<{ record?: TargetedAnnouncement }>(pathOf(id), { record })).record;
}

const isNotFound = (error: unknown) => (error as Partial<ApiErrorBody>).status === ClientErrorStatus.NotFound;

/** Fails when the announcement may still be there. */
export async function deleteTargetedAnnouncement(api: ApiClient, id: string) {
  try {
    await api.delete(pathOf(id));
  } catch (error) {
    // It may be gone all the same: somebody else has deleted it, or the answer to this call or an earlier one got lost.
    const isGone = isNotFound(error) || (!isRefusal(error) && (await isMissing(api, id)));
    if (!isGone) throw error;
  }
}

const isMissing = (api: ApiClient, id: string) =>
  api.get<{ record?: object | null }>(pathOf(id)).then(({ record }) => record === null, isNotFound);

export const likeTargetedAnnouncement = (api: ApiClient, id: string) => api.put(`${pathOf(id)}/like`);

export const unlikeTargetedAnnouncement = (api: ApiClient, id: string) => api.delete(`${pathOf(id)}/like`);

export const acknowledgeTargetedAnnouncement = (api: ApiClient, id: string) =>
  api.put(`${pathOf(id)}/acknowledge`);

export const markTargetedAnnouncementRead = (api: ApiClient, id: string) => api.put(`${pathOf(id)}/read`);

export async function fetchUnreadAnnouncementsCount(api: ApiClient) {
  const { record } = await api.get<{ record: { unreadCount: number } }>(`${PATH}/count`);
  return readNumber(record.unreadCount) ?? 0;
}

export interface AnnouncementCounts {
  totalReactionCount?: number;
  likeCount?: number;
  acknowledgementCount?: number;
  totalRecipientCount?: number;
}

export async function fetchAnnouncementCounts(api: ApiClient, id: string) {
  const { record } = await api.get<{ record?: AnnouncementCounts }>(`${pathOf(id)}/counts`);
  if (!record) throw new Error('The answer holds no counts');
  return readNumbers(
    record,
    'totalReactionCount',
    'likeCount',
    'acknowledgementCount',
    'totalRecipientCount',
  );
}

export type ReactionType = 'Like' | 'Acknowledge';

export interface AnnouncementRecipient {
  recipient: Sender;
  liked?: boolean;
  acknowledged?: boolean;
}

/** A page of the people who got the announcement, or only of those with this reaction. */
export async function fetchAnnouncementRecipients(
  api: ApiClient,
  id: string,
  page: number,
  reactionType?: ReactionType,
) {
  const answer = await api.get<PageAnswer<AnnouncementRecipient>>(`${pathOf(id)}/recipients`, {
    reactionType,
    page,
    size: ANNOUNCEMENTS_PAGE_SIZE,
  });
  return toRecordPage(answer, page, ({ recipient }) => recipient?.id);
}
