/*
 * Translates between a stored post and the fields of the form, in both directions. Reading fills
 * every gap with a default, so the same function serves new posts and edits. Writing compares with
 * the stored post to tell a value that was removed from one that never existed. Posts and surveys
 * share the part for schedule and switches.
 */
import { generateRequestId } from '../../../core/rest/generateRequestId';
import { linkify } from '../../../ui/text/linkify';
import type { ComposerFields } from '../../composer/shared/composerFields';
import { joinAttachments, sortAttachments } from '../../composer/shared/files/sortAttachments';
import {
  createSurvey,
  type SurveyFields,
  writeSurveyFields,
} from '../../composer/shared/questions/questionFields';
import { readServerDateTime } from '../../composer/shared/schedule/serverTimes';
import { writeSchedule } from '../../composer/shared/schedule/writeSchedule';
import { EMPTY_EDITOR_HTML } from '../../content/shared/editor/editorProps';
import { findMentionedIds } from '../../content/shared/editor/findMentionedIds';
import type { LinkPreview, Post } from '../api/postRecords';

/** The fields of the composer. When somebody edits a post, they start with what is stored. */
export interface PostFields extends ComposerFields, SurveyFields {
  /** Empty when none is chosen. */
  category: string;
  /**
   * Kept as an object while editing and turned into a JSON string when the post is written.
   */
  metadata: LinkPreview | null;
  enableReactions: boolean;
  enableComments: boolean;
  /** Absent until somebody decides. */
  enableOffClock?: boolean;
  postToHQ: boolean;
}

/**
 * The switches use ?? so that a stored false stays false; with || it would turn back to true. The
 * message uses || because an empty text must also become the editor's empty HTML.
 */
export const readPostFields = (post?: Post): PostFields => ({
  draftId: generateRequestId(),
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
  ...createSurvey(),
});

/** The post as the server takes it. What its author has taken out of a stored post is null. */
export function writePost(fields: PostFields, stored?: Post) {
  const { message, category, metadata } = fields;
  // For the category, 'News' is sent as it is; '' gives null if the stored post had one, and
  // undefined if not. The preview follows the same pattern. A message equal to the stored one
  // skips linkify, so untouched text goes back unchanged.
  return {
    ...writeSettings(fields, stored),
    message: message === stored?.message ? message : linkify(message, stored?.message),
    mentionedUserIds: findMentionedIds(message),
    attachments: joinAttachments(fields),
    category: category || (stored?.category ? null : undefined),
    metadata: metadata ? JSON.stringify(metadata) : stored?.metadata ? null : undefined,
  };
}

/**
 * The title repeats the text of the first question, the one that the form edits, and is undefined
 * if there is no question.
 */
export const writeSurveyPost = (fields: PostFields) => ({
  ...writeSettings(fields),
  ...writeSurveyFields(fields),
  title: fields.poll.questions[0]?.questionText,
});

export type SentPost = ReturnType<typeof writePost> | ReturnType<typeof writeSurveyPost>;

const writeSettings = (fields: PostFields, stored?: Post) => ({
  ...writeSchedule(fields, stored),
  enableReactions: fields.enableReactions,
  enableComments: fields.enableComments,
  enableOffClock: fields.enableOffClock,
  postToHQ: fields.postToHQ,
});
