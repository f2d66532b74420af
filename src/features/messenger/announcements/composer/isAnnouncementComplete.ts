import { findMessageProblem } from '../../../composer/shared/findMessageProblem';
import type { AnnouncementFields } from './announcementFields';

export const LONGEST_TITLE = 100;

/** Whether the announcement could be sent. The questions of a survey may stay empty. */
export const isAnnouncementComplete = ({ title, options, message }: AnnouncementFields, isSurvey: boolean) =>
  title !== '' &&
  title.length <= LONGEST_TITLE &&
  options.length > 0 &&
  (isSurvey || !findMessageProblem(message));
