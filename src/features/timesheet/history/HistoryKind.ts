import type { HistoryActor, HistoryData, HistoryEvent } from '../api/historyRecords';
import type { HistoryWriter } from './useHistoryWriter';

export interface Change {
  data: HistoryData;
  initiatedBy?: HistoryActor;
  /** Nobody made it but the system itself. */
  isSystem: boolean;
  /** The whole of what a change of the standby list says. */
  isSet: boolean;
}

type Write<Result> = (change: Change, writer: HistoryWriter) => Result;

/** How one kind of change reads. */
export interface HistoryKind {
  title: Write<string>;
  /** What somebody did: it follows their name. */
  verb?: Write<string | undefined>;
  /** What exactly an edit has changed. */
  edits?: Write<(string | false)[]>;
}

/** The text of each value that a server sends, by its key. */
export type TextKeys = Record<string, string>;

/** What a change says. That of the standby list says yes or no and has no fields. */
export const readData = ({ data }: HistoryEvent): HistoryData => (typeof data === 'object' && data) || {};

/** Texts that are missing leave no gap. */
export const joinTexts = (separator: string, ...texts: (string | false | undefined)[]) =>
  texts.filter(Boolean).join(separator);

/** For one side of a change: something may have had no type or place before, or have none any more. */
export const orDash = (text?: string) => text || '-';

export const addReason = (title: string, reason: string | undefined, { t }: HistoryWriter) =>
  reason ? t('timesheet:title-with-reason', { title, reason }) : title;
