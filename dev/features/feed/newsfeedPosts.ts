/*
 * Turns a stored post into what one reader receives, decides whether a list request should include
 * it, and converts a composer's post into stored form. The stored post holds lists of member ids
 * and all comments; a reader gets only flags and counts about themselves, plus one comment.
 * Nothing here changes the stored record, so the same post can be described for many readers.
 */
import { type SentAttachment, storeAttachment } from '../../api/mediaHandlers';
import type { Person } from '../../records/people';
import { describePoll, type PollAnswer, type SentPoll, storePoll } from './pollHandlers';
import type { StoredComment, StoredPost } from './posts';

export interface SentPost extends Partial<Omit<StoredPost, 'metadata' | 'poll' | 'attachments'>> {
  metadata?: string | null;
  poll?: SentPoll;
  attachments?: SentAttachment[];
}

/** The post as this person gets it. */
export function describePost(post: StoredPost, reader: Person, pollAnswers: PollAnswer[]) {
  // These names are taken out so that the rest spread can't hand a reader the member ids of others
  // or the full comment list.
  const { likedBy, seenBy, readBy, mutedBy, comments, poll, ...fields } = post;
  // The first entry counts as the newest. With no comments it is undefined, and the spread below
  // then adds no comment key.
  const [newestComment] = comments;
  return {
    ...fields,
    poll: poll && describePoll(poll, pollAnswers, reader.memberId),
    reaction: likedBy.includes(reader.memberId) ? 'Like' : null,
    reactionCount: likedBy.length,
    seen: seenBy.includes(reader.memberId),
    seenCount: seenBy.length,
    read: readBy.includes(reader.memberId),
    readCount: readBy.length,
    following: !mutedBy.includes(reader.memberId),
    commentsCount: comments.length,
    ...(newestComment && { comment: describeComment(newestComment, post.objectId) }),
  };
}

export function describeComment(comment: StoredComment, postId: string) {
  // A stored comment has no link to its post, so the id is added on the way out.
  return { ...comment, postId };
}

/** Whether the list that the request asks for holds the post. */
export function isListed(post: StoredPost, request: Request, reader: Person) {
  const { searchParams } = new URL(request.url);
  const isOn = (flag: string) => searchParams.get(flag) === 'true';
  const isMine = post.sender.id === reader.memberId;
  const isScheduled = Boolean(post.deliveryDate && isAhead(post.deliveryDate));
  const isExpired = Boolean(post.expiryDate && !isAhead(post.expiryDate));
  // Tags are dropped before the search, so that looking for "strong" doesn't match markup. An
  // empty search matches every text.
  const text = `${post.title ?? ''} ${post.message.replace(/<[^>]*>/g, '')}`.toLowerCase();
  const locationId = request.headers.get('locationId');

  return (
    !post.withdrawn &&
    isScheduled === isOn('scheduledOnly') &&
    isExpired === isOn('expiredOnly') &&
    (isMine || !(isScheduled || isExpired || isOn('authorOnly'))) &&
    (!isOn('mentionedOnly') || post.mentionedUserIds.includes(reader.memberId)) &&
    (isOn('aggregatePosts') || !locationId || post.businessId === locationId) &&
    text.includes(searchParams.get('searchText')?.toLowerCase() ?? '')
  );
}

/** Dates of posts are in UTC and don't say so: "2026-03-01T09:30". */
function isAhead(date: string) {
  // Without the Z, Date.parse would read such a date and time in the local zone.
  return Date.parse(`${date}Z`) > Date.now();
}

/** A composer sends the link preview as text; readers get the record. */
export function readPost({ metadata, poll, attachments, ...fields }: SentPost): Partial<StoredPost> {
  // An absent metadata key stays absent, while null or empty text yields an explicit undefined,
  // which replaces an older preview when spread over a post.
  return {
    ...fields,
    ...(metadata !== undefined && { metadata: metadata ? JSON.parse(metadata) : undefined }),
    ...(attachments && { attachments: attachments.map(storeAttachment) }),
    ...(poll && { poll: storePoll(poll) }),
  };
}
