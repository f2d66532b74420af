import { generateRequestId } from '../../../../core/rest/generateRequestId';
import { readAttachments } from '../../../../ui/attachments/attachmentRecords';
import { linkify } from '../../../../ui/text/linkify';
import type { ComposerFields } from '../../../composer/shared/composerFields';
import { joinAttachments, sortAttachments } from '../../../composer/shared/files/sortAttachments';
import {
  createSurvey,
  type SurveyFields,
  writeSurveyFields,
} from '../../../composer/shared/questions/questionFields';
import { readServerDateTime } from '../../../composer/shared/schedule/serverTimes';
import { writeSchedule } from '../../../composer/shared/schedule/writeSchedule';
import { PostStatus } from '../../../content/api/contentRecords';
import { EMPTY_EDITOR_HTML } from '../../../content/shared/editor/editorProps';
import type { RecipientOption } from '../../recipients/recipientCalls';
import type { TargetedAnnouncement } from '../../state/announcementsState';
import { readRecipients, writeRecipients } from './announcementRecipients';

/** The fields of the composer. When somebody edits an announcement, they start with what is stored. */
export interface AnnouncementFields extends ComposerFields, SurveyFields {
  title: string;
  /** The recipients. */
  options: RecipientOption[];
  /** Whether the groups in `options` are role groups, not dynamic ones. Stored groups of the other kind stay. */
  hasRoleGroups: boolean;
  enableReactions: boolean;
  /** This and `enableOffClock` are absent until somebody decides. */
  enableAcknowledgement?: boolean;
  enableOffClock?: boolean;
}

export function readAnnouncementFields(
  stored: TargetedAnnouncement | undefined,
  hasRoleGroups: boolean,
): AnnouncementFields {
  return {
    draftId: generateRequestId(),
    title: stored?.title ?? '',
    hasRoleGroups,
    options: stored ? readRecipients(stored, hasRoleGroups) : [],
    message: stored?.message || EMPTY_EDITOR_HTML,
    ...sortAttachments(readAttachments(stored?.attachments)),
    // An announcement that is out already has no delivery to plan.
    deliveryDate: stored?.status === PostStatus.Published ? null : readServerDateTime(stored?.deliveryDate),
    expiryDate: readServerDateTime(stored?.expiryDate),
    enableReactions: stored?.enableReactions ?? true,
    enableAcknowledgement: stored?.enableAcknowledgement,
    enableOffClock: stored?.enableOffClock,
    ...createSurvey(),
  };
}

/** The announcement as the server takes it. */
export function writeAnnouncement(fields: AnnouncementFields, stored?: TargetedAnnouncement) {
  const { message, enableReactions, enableAcknowledgement } = fields;
  return {
    ...writeCommonFields(fields, stored),
    enableReactions,
    enableAcknowledgement,
    message: message === stored?.message ? message : linkify(message, stored?.message),
    attachments: joinAttachments(fields),
  };
}

export const writeSurveyAnnouncement = (fields: AnnouncementFields) => ({
  ...writeCommonFields(fields),
  ...writeSurveyFields(fields),
  // Nobody is asked about these: a survey shows neither.
  enableReactions: true,
  enableAcknowledgement: true,
});

export type SentAnnouncement =
  ReturnType<typeof writeAnnouncement> | ReturnType<typeof writeSurveyAnnouncement>;

function writeCommonFields(fields: AnnouncementFields, stored?: TargetedAnnouncement) {
  const { title, options, hasRoleGroups, enableOffClock } = fields;
  return {
    title,
    ...writeSchedule(fields, stored),
    enableOffClock,
    ...writeRecipients(options, hasRoleGroups, stored),
    // The server's record has this list, too, but only the fields above count.
    recipients: [],
  };
}
