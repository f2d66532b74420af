/*
 * Builds three moderation reports when the module loads and offers the functions to make more.
 * `createReport` supplies the defaults and `reportedBy` an entry for its reporters, with dates
 * counted back from the moment of the call.
 */
import type { ModerationLogRecord, ModerationReport } from '../../../src/features/feed/api/reportRecords';
import { describeUser, people, type User } from '../../records/people';

/**
 * Keeps the reporters themselves in place of their count.
 */
export interface StoredReport extends Omit<ModerationReport, 'reportCount'> {
  reporters: { reporter: User; reportedDate: string }[];
  /** What moderators did about it, newest first. */
  history: ModerationLogRecord[];
}

/**
 * Bound by position, and the cast merely asserts that there are six: reordering the people records
 * changes who wrote and reported what.
 */
const [dana, luis, priya, jonas, noa, sam] = people.map(describeUser) as [User, User, User, User, User, User];

/** One comment and one post that wait for a moderator, and a post that is hidden. */
export const reports = [
  createReport('PostComment', 'comment-tips-4', sam, {
    parentMessageId: 'post-tip-change',
    reporters: [reportedBy(noa, 2), reportedBy(luis, 1)],
  }),
  createReport('Post', 'post-german-greeting', jonas, { reporters: [reportedBy(priya, 1)] }),
  createReport('Post', 'post-news-2', luis, {
    reporters: [reportedBy(sam, 10)],
    status: 'Closed',
    withdrawn: true,
    history: [{ action: 'hide', type: 'Post', editor: dana, createdDate: daysAgo(9) }],
  }),
];

/** A report that nobody has looked at yet. */
export function createReport(
  type: ModerationReport['type'],
  messageId: string,
  author: User,
  fields: Partial<StoredReport>,
): StoredReport {
  // `fields` is spread last, so it wins over the defaults, as `status: 'Closed'` does for the
  // hidden post.
  return {
    messageId,
    type,
    reportId: `report-${messageId}`,
    status: 'Open',
    reporters: [],
    withdrawn: false,
    deleted: false,
    item: { author },
    history: [],
    ...fields,
  };
}

export function reportedBy(reporter: User, days = 0) {
  return { reporter, reportedDate: daysAgo(days) };
}

function daysAgo(days: number) {
  return new Date(Date.now() - days * 24 * 60 * 60_000).toISOString();
}
