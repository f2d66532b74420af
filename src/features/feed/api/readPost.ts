import { readRecord } from '../../../core/rest/readRecords';
import { readAttachments } from '../../../ui/attachments/attachmentRecords';
import { readPoll } from '../../content/shared/poll/readPoll';
import type { Post } from './postRecords';
import { readComments } from './readComments';

/** A post from outside, with empty fields for what is missing. */
export const readPost = (post: Post): Post => ({
  ...readRecord(post, EMPTY_POST),
  attachments: readAttachments(post.attachments),
  poll: readPoll(post.poll),
  comment: post.comment ? readComments([post.comment].flat()) : null,
  // The server names the viewer's reaction; the screens ask whether there is one.
  reaction: Boolean(post.reaction),
});

const EMPTY_POST: Partial<Post> = {
  sender: { id: '', displayName: '' },
  createdDate: '',
  message: '',
  reactionCount: 0,
  commentsCount: 0,
  seenCount: 0,
  readCount: 0,
};
