/*
 * Hands components the date formats as one shared object, the same at every render.
 */
import { formatDate, formatTime } from './formatDates';
import type { MomentInput } from './moment';

const formats = {
  formatDate,
  // Drops further arguments, so none is taken for a time zone.
  formatTime: (date: MomentInput) => formatTime(date),
  /** Time first, then the day: 3:45 PM 01/05/2025. */
  formatDateTime: (date: MomentInput) => `${formatTime(date)} ${formatDate(date)}`,
};

export const useDateTimeFormat = () => formats;
