import type { Sender } from '../../content/api/contentRecords';

export type ModerationReportType =
  'Announcement' | 'AnnouncementComment' | 'ChatMessage' | 'Post' | 'PostComment';
export type ModerationReportStatus = 'Open' | 'UnderReview' | 'Closed' | 'NotReported';

/** A post or comment that somebody has reported, or that was withdrawn without a report. */
export interface ModerationReport {
  messageId: string;
  type: ModerationReportType;
  /** The post of a reported comment. */
  parentMessageId?: string;
  reportId?: string;
  status: ModerationReportStatus;
  reportCount: number;
  reporters: { reporter: Sender; reportedDate: string }[];
  withdrawn?: boolean;
  deleted?: boolean;
  item: { author: Sender; [field: string]: unknown };
  /** Known to this screen only: a moderator has judged it here since the list has come. */
  isDecided?: boolean;
}

/** Which reports a search gives. An empty list excludes none. */
export interface ReportFilters {
  statuses: ModerationReportStatus[];
  actionSources: ('Auto' | 'Moderator' | 'None')[];
  types: ('Post' | 'PostComment')[];
}

export interface ModerationLogRecord {
  action: 'hide' | 'unhide';
  type: ModerationReportType;
  /** Absent when the system acted by itself. */
  editor?: { displayName: string; pictureUrl?: string };
  createdDate: string;
}

/** A post and a comment may share their id. */
export const moderationReportKey = ({ messageId, type }: Pick<ModerationReport, 'messageId' | 'type'>) =>
  messageId + type;
