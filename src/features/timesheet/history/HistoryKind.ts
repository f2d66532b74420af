import type { HistoryActor, HistoryData, HistoryEvent } from '../api/historyRecords';
import type { HistoryWriter } from './useHistoryWriter';

export interface Change {
  data: HistoryData;
  initiatedBy?: HistoryActor;
  /** Nobody made it but the system itself. */
  isSystem: boolean;
  /** For the standby list, whose changes have no other data: whether the worker is on it now. */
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

/** The text key of each value that the server may send. */
export type TextKeys = Record<string, string>;

/** The fields of a change. One of the standby list has none: its data is only yes or no. */
export const readData = ({ data }: HistoryEvent): HistoryData => (typeof data === 'object' && data) || {};

/** Texts that are missing leave no gap. */
export const joinTexts = (separator: string, ...texts: (string | false | undefined)[]) =>
  texts.filter(Boolean).join(separator);

/** For one side of a change: something may have had no type or place before, or have none any more. */
export const orDash = (text?: string) => text || '-';

export const addReason = (title: string, reason: string | undefined, { t }: HistoryWriter) =>
  reason ? t('global:label-with-value', { label: title, value: reason }) : title;
