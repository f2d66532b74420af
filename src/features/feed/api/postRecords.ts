import type { Attachment } from '../../../ui/attachments/attachmentRecords';
import type { PostStatus, Sender } from '../../content/api/contentRecords';
import type { Poll } from '../../content/shared/poll/pollRecords';

/** The page behind a link in a post. */
export interface LinkPreview {
  url: string;
  title?: string;
  description?: string;
  domain?: string;
  image?: string;
  imageAlt?: string;
}

/** Dates are texts as the server stores them: read them with `parseUtcText`. */
export interface Post {
  objectId: string;
  sender: Sender;
  createdDate: string;
  status?: PostStatus;
  /** When a scheduled post is, or was, published. */
  deliveryDate?: string | null;
  expiryDate?: string | null;
  title?: string;
  /** HTML. Show it through `SafeHtml` only. */
  message?: string;
  /** The language of the text, such as "en_GB". */
  locale?: string;
  attachments?: Attachment[];
  metadata?: LinkPreview | null;
  poll?: Poll | null;
  category?: string | null;
  /** Headquarters can read it, too. */
  postToHQ?: boolean;
  enableComments?: boolean;
  enableReactions?: boolean;
  /** Readable off the clock even where the feed is locked. */
  enableOffClock?: boolean;
  /** Whether the viewer likes it. */
  reaction: boolean;
  reactionCount: number;
  commentsCount: number;
  seen?: boolean;
  seenCount: number;
  read?: boolean;
  readCount: number;
  following?: boolean;
  /** Waits for a moderator. */
  reported?: boolean;
  /** Only moderators still see it. */
  withdrawn?: boolean;
  /** The newest comments. The screens read them from `commentsSlice`, which starts with these. */
  comment?: PostComment | PostComment[] | null;

  // What follows is known to this screen only.

  /** Hidden while its deletion can be undone. */
  hidden?: boolean;
  /** The reported comment that a moderator looks at. */
  highlightedComment?: string;
  locationDisplayName?: string;
}

export interface PostComment {
  objectId: string;
  postId: string;
  sender: Sender;
  /** HTML, like a post's message. */
  text: string;
  locale?: string;
  createdDate: string;
  reported?: boolean;
  withdrawn?: boolean;
  deleted?: boolean;
  /** The comment that a report points to. */
  marked?: boolean;
  /** Not shown while its deletion runs. */
  hidden?: boolean;
}

/** Which posts the list shows. Without a flag: all of this location. */
export interface FeedFilter {
  authorOnly: boolean;
  mentionedOnly: boolean;
  scheduledOnly: boolean;
  expiredOnly: boolean;
  /** Posts of all locations. */
  aggregatePosts: boolean;
}
