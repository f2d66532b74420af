import { formatTime } from '../../../core/dates/formatDates';
import { i18n } from '../../../i18n/i18n';
import type { ClockRecord } from '../../timekeeping/shared/clockRecords';
import { TIMELINE_TEXTS } from '../timeline/timelineTexts';

/** A failure with words for the worker. Without any, the screen says that something went wrong. */
export class WorkerError extends Error {}

/** What to tell somebody whose punch can't follow their last one, which they may have made at a terminal. */
export function describeLastPunch(last?: ClockRecord) {
  const text = last && TIMELINE_TEXTS[last.clockType]?.done;
  return new WorkerError(text && i18n.t(text, { time: formatTime(last.clockTime, last.clockInTimezone) }));
}
