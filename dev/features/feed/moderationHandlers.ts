/*
 * Takes reports about posts and comments, lists and searches them, and lets a moderator hide or
 * restore the message. A report is identified by its type and message id together, so one message
 * can have several. Hiding writes to both the report and the stored message, and the `withdrawn`
 * flag on the message is what the comment list checks. Posts and comments are looked up in the
 * same records that the newsfeed handlers change.
 */
import { HttpResponse } from 'msw';
import type { ModerationReport, ModerationReportType } from '../../../src/features/feed/api/reportRecords';
import { answerPage, findCaller, type HandlerSet, refuse, rest } from '../../api/rest';
import { describeUser } from '../../records/people';
import { createReport, reportedBy, type StoredReport } from '../performance/reports';
import { describeComment, describePost } from './newsfeedPosts';

interface SentReport {
  record: { messageId: string; type: ModerationReportType };
}

/** What workers have reported, and what moderators do about it. */
export const moderationHandlers: HandlerSet = (records) => {
  const findPost = (id: string | undefined) => records.posts.find(({ objectId }) => objectId === id);

  // Searches posts and comments as one list. The results are copies, good for reading the sender
  // and the parent post; a change to them would not reach the stored message.
  const findMessage = (id: string) =>
    records.posts
      .flatMap((post) => [
        { ...post, parentMessageId: undefined },
        ...post.comments.map((comment) => ({ ...comment, parentMessageId: post.objectId })),
      ])
      .find(({ objectId }) => objectId === id);

  const findReport = (type: string | undefined, id: string | undefined) =>
    records.reports.find((report) => report.type === type && report.messageId === id);

  // Builds the handler for either action. Both close the report; they differ in the `withdrawn`
  // flag and in the action written to the history.
  const review = (action: 'hide' | 'unhide') => {
    return ({ request, params }: { request: Request; params: Record<string, string> }) => {
      const report = findReport(params.type, params.id);
      if (!report) return refuse('ReportNotFound', 404);
      const editor = describeUser(findCaller(records, request));
      // Newest entry first. The search also relies on this list: a report with any entry counts as
      // handled by a moderator.
      report.history.unshift({ action, type: report.type, editor, createdDate: new Date().toISOString() });
      const withdrawn = action === 'hide';
      Object.assign(report, { status: 'Closed', withdrawn });
      const messages = records.posts.flatMap((post) => [post, ...post.comments]);
      // Works on the stored objects, unlike `findMessage`, so the flag lasts. Other reports about
      // the same message keep their status.
      for (const message of messages) if (message.objectId === params.id) message.withdrawn = withdrawn;
      return HttpResponse.json({});
    };
  };

  return [
    rest.get('v1/moderation/reports', ({ request }) => answerPage(records.reports, request, describeReport)),
    rest.get('v1/moderation/reports/search', ({ request }) =>
      answerPage(searchReports(records.reports, request), request, describeReport),
    ),
    rest.post<SentReport>('v1/moderation/reports', async ({ request }) => {
      const { messageId, type } = (await request.json()).record;
      const message = findMessage(messageId);
      if (!message) return refuse('MessageNotFound', 404);
      const reporter = reportedBy(describeUser(findCaller(records, request)));
      const known = findReport(type, messageId);
      if (known) {
        // A repeated report reopens the known one instead of adding a second. The latest reporter
        // goes first, where sorting by date looks.
        Object.assign(known, { status: 'Open', reporters: [reporter, ...known.reporters] });
      } else {
        const { sender, parentMessageId } = message;
        const report = createReport(type, messageId, sender, { parentMessageId, reporters: [reporter] });
        records.reports.unshift(report);
      }
      return HttpResponse.json({});
    }),
    rest.put('v1/moderation/reports/:type/:id/hide', review('hide')),
    rest.delete('v1/moderation/reports/:type/:id/hide', review('unhide')),

    rest.get('v1/moderation/reports/Post/:id', ({ request, params }) => {
      const post = findPost(params.id);
      return post
        ? HttpResponse.json({ record: describePost(post, findCaller(records, request), records.pollAnswers) })
        : refuse('PostNotFound', 404);
    }),
    rest.get('v1/moderation/reports/Post/:id/comments', ({ request, params: { id = '' } }) =>
      answerPage(findPost(id)?.comments ?? [], request, (comment) => describeComment(comment, id)),
    ),
    rest.get('v1/moderation/reports/Post/:id/comments/:reportedId', ({ request, params }) => {
      const { id = '', reportedId } = params;
      const isReported = ({ objectId }: { objectId: string }) => objectId === reportedId;
      const comments = findPost(id)?.comments ?? [];
      // The reported comment moves to the front and the rest keep their order: with the second of
      // three reported, the result is 2, 1, 3. `toSorted` leaves the stored list alone.
      const reportedFirst = comments.toSorted((a, b) => Number(isReported(b)) - Number(isReported(a)));
      return answerPage(reportedFirst, request, (comment) => describeComment(comment, id));
    }),
    rest.get('v1/messaging/log/:id', ({ request, params }) => {
      // Looks by message id alone, so with several reports about a message the first one's history
      // is shown. No report gives an empty page.
      const report = records.reports.find(({ messageId }) => messageId === params.id);
      return answerPage(report?.history ?? [], request, (entry) => entry);
    }),
  ];
};

/**
 * Leaves out the history, which has its own route, and derives the count so that it cannot drift
 * from the list of reporters.
 */
function describeReport({ history, ...report }: StoredReport): ModerationReport {
  return { ...report, reportCount: report.reporters.length };
}

/** Each list of the query narrows the search, unless it is empty. The first sort field weighs most. */
function searchReports(reports: StoredReport[], request: Request) {
  const { searchParams } = new URL(request.url);
  // Several values of one name are alternatives: `Open` and `Closed` together let both through.
  const isWanted = (name: string, value: string) =>
    !searchParams.has(name) || searchParams.getAll(name).includes(value);
  const text = searchParams.get('searchText')?.toLowerCase() ?? '';
  // `filter` makes a new array, so the sorting below does not reorder the stored reports.
  const found = reports.filter(
    ({ status, type, history, item }) =>
      isWanted('statuses', status) &&
      isWanted('types', type) &&
      isWanted('actionSources', history[0] ? 'Moderator' : 'None') &&
      item.author.displayName.toLowerCase().includes(text),
  );
  // Sorts by the last field first. The sort is stable, so with `reportStatus` before
  // `reportCount`, reports are ordered by count, then by status, and those of equal status keep
  // their order by count.
  for (const sort of searchParams.getAll('sort').reverse()) {
    const [field = '', direction] = sort.split(',');
    // An unknown field weighs everything the same and so leaves the order as it is.
    const weigh = SORT_FIELDS[field] ?? (() => 0);
    // Comparing instead of subtracting works for text as well as numbers: 3 against 5 gives 0 - 1
    // = -1, so 3 comes first.
    const compare = (a: StoredReport, b: StoredReport) =>
      Number(weigh(a) > weigh(b)) - Number(weigh(a) < weigh(b));
    found.sort(direction === 'desc' ? (a, b) => compare(b, a) : compare);
  }
  return found;
}

const SORT_FIELDS: Record<string, (report: StoredReport) => string | number> = {
  // Weighs `Closed` 0, `UnderReview` 1 and `Open` 2, so a descending sort starts with the open
  // reports.
  reportStatus: ({ status }) => ['Closed', 'UnderReview', 'Open'].indexOf(status),
  reportCount: ({ reporters }) => reporters.length,
  type: ({ type }) => type,
  reportCreatedDate: ({ reporters }) => reporters[0]?.reportedDate ?? '',
};
