import { linkify } from '../../../ui/text/linkify';
import type { ComposerFields } from '../../composer/shared/composerFields';
import { joinAttachments, sortAttachments } from '../../composer/shared/files/sortAttachments';
import {
  createQuestion,
  numberQuestions,
  type SurveyFields,
} from '../../composer/shared/questions/questionFields';
import { isAhead, readServerDateTime } from '../../composer/shared/schedule/serverTimes';
import { type LinkPreview, type Post, PostStatus } from '../api/postRecords';
import { EMPTY_EDITOR_HTML } from '../shared/editor/editorProps';
import { findMentionedIds } from '../shared/editor/findMentionedIds';

/** The form of the composer. Of a post to be edited, it starts with what is stored. */
export interface PostFields extends ComposerFields, SurveyFields {
  /** Empty without one. */
  category: string;
  metadata: LinkPreview | null;
  enableReactions: boolean;
  enableComments: boolean;
  /** Absent until somebody decides. */
  enableOffClock?: boolean;
  postToHQ: boolean;
  anonymous: boolean;
  showResults: boolean;
}

export const readPostFields = (post?: Post): PostFields => ({
  message: post?.message || EMPTY_EDITOR_HTML,
  ...sortAttachments(post?.attachments),
  deliveryDate: readServerDateTime(post?.deliveryDate),
  expiryDate: readServerDateTime(post?.expiryDate),
  category: post?.category ?? '',
  metadata: post?.metadata ?? null,
  enableReactions: post?.enableReactions ?? true,
  enableComments: post?.enableComments ?? true,
  enableOffClock: post?.enableOffClock,
  postToHQ: post?.postToHQ ?? false,
  poll: { questions: [createQuestion()] },
  anonymous: false,
  showResults: false,
});

/** The post as the server takes it. What a person has taken out of a stored post is null. */
export function writePost(fields: PostFields, stored?: Post) {
  const { message, category, metadata } = fields;
  return {
    ...writeSettings(fields),
    message: message === stored?.message ? message : linkify(message, stored?.message),
    mentionedUserIds: findMentionedIds(message),
    attachments: joinAttachments(fields),
    category: category || (stored?.category ? null : undefined),
    metadata: metadata ? JSON.stringify(metadata) : stored?.metadata ? null : undefined,
  };
}

export function writeSurvey(fields: PostFields) {
  const { poll, anonymous, showResults } = fields;
  const texts = poll.questions.map(({ questionText }) => questionText);
  return {
    ...writeSettings(fields),
    title: texts[0],
    message: texts.map((text) => ` ${text}`).join(''),
    poll: { questions: numberQuestions(poll.questions), anonymous, showResults },
  };
}

export type SentPost = ReturnType<typeof writePost> | ReturnType<typeof writeSurvey>;

const writeSettings = (fields: PostFields) => ({
  status: isAhead(fields.deliveryDate) ? PostStatus.Scheduled : PostStatus.Published,
  deliveryDate: fields.deliveryDate,
  expiryDate: fields.expiryDate,
  enableReactions: fields.enableReactions,
  enableComments: fields.enableComments,
  enableOffClock: fields.enableOffClock,
  postToHQ: fields.postToHQ,
  // The record has these as well; the dates above are what counts.
  deliveryDateTime: null,
  expiryDateTime: null,
});
