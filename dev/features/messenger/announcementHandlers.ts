/*
 * Serves announcements out of records.announcements: lists, single ones, creating, editing,
 * deleting and reactions. What is sent passes through storeAnnouncement, which works out the
 * recipients and stores attachments and poll. What is read passes through describeAnnouncement,
 * which turns the stored lists of member ids into counts and flags for the caller. Reactions and
 * read marks change those lists, so the next answer shows them.
 */
import { HttpResponse } from 'msw';
import { type SentAttachment, storeAttachment } from '../../api/mediaHandlers';
import { answerPage, findCaller, type HandlerSet, refuse, rest } from '../../api/rest';
import { describeUser, type Person } from '../../records/people';
import { describePoll, type PollAnswer, type SentPoll, storePoll } from '../feed/pollHandlers';
import { createAnnouncement, type StoredAnnouncement } from './announcements';
import { findRecipientIds } from './recipientGroups';

type People = 'likedBy' | 'acknowledgedBy' | 'readBy';

/**
 * The routes below are built on this path, and the same path takes GET for the list and POST for a
 * new announcement.
 */
const PATH = 'v1.1/messaging/targetedAnnouncements';

export const announcementHandlers: HandlerSet = (records) => {
  const find = (id?: string) => records.announcements.find(({ objectId }) => objectId === id);
  // Senders see their own announcements at once, recipients from the delivery date on. The stored
  // date names no zone, so "Z" is added to have it read as UTC. Without a delivery date the text
  // is "nullZ", which parses to NaN. No comparison with NaN is true, so the negated test lets the
  // announcement through; writing it as "<=" would hide it.
  const listFor = ({ memberId }: Person) =>
    records.announcements.filter(
      ({ sender, recipientIds, deliveryDate }) =>
        sender.id === memberId ||
        (recipientIds.includes(memberId) && !(Date.parse(`${deliveryDate}Z`) > Date.now())),
    );

  const describe = (announcement: StoredAnnouncement, caller: Person) =>
    describeAnnouncement(announcement, caller, records.pollAnswers);

  const answerList = ({ request }: { request: Request }) => {
    const caller = findCaller(records, request);
    // Without a search text this is an empty string, which every title includes, so the plain list
    // and the search can share this function.
    const searchText = new URL(request.url).searchParams.get('searchText')?.toLowerCase() ?? '';
    const found = listFor(caller).filter(({ title }) => title.toLowerCase().includes(searchText));
    return answerPage(found, request, (item) => describe(item, caller));
  };

  /** Puts the caller on one of the announcement's lists, or takes them off it. */
  const mark = (list: People, isOn: boolean) => {
    return ({ request, params }: { request: Request; params: Record<string, string> }) => {
      const announcement = find(params.id);
      if (!announcement) return refuse('AnnouncementNotFound', 404);
      const { memberId } = findCaller(records, request);
      // Taking the caller out first keeps an id from being listed twice: with [a, b], a like from
      // a gives [b, a], still two. A new array is assigned instead of changing the old one,
      // because the examples in announcements.ts share one array of ids among several
      // announcements.
      const others = announcement[list].filter((id) => id !== memberId);
      announcement[list] = isOn ? [...others, memberId] : others;
      return HttpResponse.json({});
    };
  };

  // The first matching route answers, so "search" and "count" have to stand before ":id", which
  // would take them for ids.
  return [
    rest.get(PATH, answerList),
    rest.get(`${PATH}/search`, answerList),
    rest.get(`${PATH}/count`, ({ request }) => {
      const caller = findCaller(records, request);
      // Built on listFor, so a scheduled announcement doesn't count for its recipients before it
      // is delivered.
      const unreadCount = listFor(caller).filter(({ readBy }) => !readBy.includes(caller.memberId)).length;
      return HttpResponse.json({ record: { unreadCount } });
    }),
    rest.get(`${PATH}/:id`, ({ request, params }) => {
      const announcement = find(params.id);
      if (!announcement) return refuse('AnnouncementNotFound', 404);
      return HttpResponse.json({ record: describe(announcement, findCaller(records, request)) });
    }),
    rest.post<{ record: SentAnnouncement }>(PATH, async ({ request }) => {
      const sender = describeUser(findCaller(records, request));
      const stored = storeAnnouncement((await request.json()).record, records.people);
      // What was sent comes last and so replaces the empty defaults, while the reader lists start
      // empty unless they were sent. It goes to the front because the list is kept newest first.
      records.announcements.unshift({ ...createAnnouncement(crypto.randomUUID(), sender), ...stored });
      return HttpResponse.json({});
    }),
    rest.put<{ record: SentAnnouncement }>(`${PATH}/:id`, async ({ request, params }) => {
      const announcement = find(params.id);
      if (!announcement) return refuse('AnnouncementNotFound', 404);
      // Changes the stored object in place, so likes and read marks outlast an edit that doesn't
      // send them. Attachments, poll and recipients are set each time: an edit without a poll
      // removes the poll.
      Object.assign(announcement, storeAnnouncement((await request.json()).record, records.people));
      return HttpResponse.json({ record: describe(announcement, findCaller(records, request)) });
    }),
    rest.delete(`${PATH}/:id`, ({ params }) => {
      // The array is replaced, so handlers must reach it through records each time. One taken out
      // at the top would still hold the deleted announcement. An unknown id changes nothing and
      // gets the same answer.
      records.announcements = records.announcements.filter(({ objectId }) => objectId !== params.id);
      return HttpResponse.json({});
    }),
    rest.put(`${PATH}/:id/read`, mark('readBy', true)),
    rest.put(`${PATH}/:id/acknowledge`, mark('acknowledgedBy', true)),
    rest.put(`${PATH}/:id/like`, mark('likedBy', true)),
    rest.delete(`${PATH}/:id/like`, mark('likedBy', false)),
    rest.get(`${PATH}/:id/counts`, ({ params }) => {
      const announcement = find(params.id);
      if (!announcement) return refuse('AnnouncementNotFound', 404);
      const { likedBy, acknowledgedBy, recipientIds } = announcement;
      return HttpResponse.json({
        record: {
          totalReactionCount: likedBy.length + acknowledgedBy.length,
          likeCount: likedBy.length,
          acknowledgementCount: acknowledgedBy.length,
          totalRecipientCount: recipientIds.length,
        },
      });
    }),
    rest.get(`${PATH}/:id/recipients`, ({ request, params }) => {
      const announcement = find(params.id);
      if (!announcement) return refuse('AnnouncementNotFound', 404);
      const { recipientIds, likedBy, acknowledgedBy } = announcement;
      const reactionType = new URL(request.url).searchParams.get('reactionType');
      // "Like" and "Acknowledge" choose their lists. With no type the key is "null", which finds
      // nothing, so all recipients are answered.
      const wanted = { Like: likedBy, Acknowledge: acknowledgedBy }[String(reactionType)] ?? recipientIds;
      const found = records.people.filter(({ memberId }) => wanted.includes(memberId));
      return answerPage(found, request, (person) => ({
        recipient: describeUser(person),
        liked: likedBy.includes(person.memberId),
        acknowledged: acknowledgedBy.includes(person.memberId),
      }));
    }),
  ];
};

type SentAnnouncement = Omit<StoredAnnouncement, 'attachments' | 'poll'> & {
  attachments?: SentAttachment[];
  poll?: SentPoll;
};

/**
 * Recipients are worked out here once, when the announcement is saved. That fixed list is what
 * listFor checks later.
 */
function storeAnnouncement({ attachments = [], poll, ...fields }: SentAnnouncement, people: Person[]) {
  return {
    ...fields,
    attachments: attachments.map(storeAttachment),
    poll: poll && storePoll(poll),
    recipientIds: findRecipientIds(people, fields),
  };
}

/** The announcement as this person gets it. */
function describeAnnouncement(
  announcement: StoredAnnouncement,
  { memberId }: Person,
  pollAnswers: PollAnswer[],
) {
  // The raw id lists are taken out for everybody, the sender included. They leave as counts and as
  // flags about the caller.
  const { likedBy, acknowledgedBy, readBy, recipientIds, poll, ...rest } = announcement;
  // Whom it was addressed to stays in rest, which goes to the sender. Other callers get fields,
  // without these three.
  const { individualRecipients, roleGroupNames, dynamicUserGroups, ...fields } = rest;
  return {
    ...(fields.sender.id === memberId ? rest : fields),
    poll: poll && describePoll(poll, pollAnswers, memberId),
    previewText: fields.message,
    reaction: likedBy.includes(memberId) ? 'Like' : null,
    reactionCount: likedBy.length,
    acknowledged: acknowledgedBy.includes(memberId),
    acknowledgementCount: acknowledgedBy.length,
    read: readBy.includes(memberId),
    readCount: readBy.length,
  };
}
