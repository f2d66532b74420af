import { setMinutesOfDay } from './minutesOfDay';
import { type MomentInput, moment } from './moment';

/** The day as the language writes it short: 01/05/2025. An empty text without a date. */
export function formatDate(date: MomentInput) {
  return date ? moment(date).format('L') : '';
}

/** Larger numbers are milliseconds since 1970, smaller ones minutes since midnight. */
const MOST_MINUTES = 1_000_000;

/**
 * The time of day, in the business's time zone unless another is named. Takes a date or the minutes since midnight;
 * nothing gives an empty text.
 */
export function formatTime(value: MomentInput, timeZone?: string) {
  if (!value && value !== 0) return '';
  const isMinutes = typeof value === 'number' && value <= MOST_MINUTES;
  const time = isMinutes ? setMinutesOfDay(moment(), value) : moment(value);
  return (timeZone ? time.tz(timeZone) : time).format('LT');
}

/** Jan 5, 3:45 PM; an empty text without a date. */
export function formatAsOfDate(date: MomentInput) {
  return date ? moment(date).format('ll, LT') : '';
}

/** Jan 5 - Jan 11, or the one day that there is. */
export function formatDateRange(start: MomentInput, end?: MomentInput) {
  const days = [start, end].filter(Boolean);
  return days.map((day) => moment(day).format('ll')).join(' - ');
}

/** 2025-01-05; an empty text without a date. */
export function formatIsoDate(date: MomentInput) {
  return date ? moment(date).format('YYYY-MM-DD') : '';
}

/** "5 minutes ago". Empty for less than a minute, for the future and without a date. */
export function relativeTimeFromNow(date: MomentInput) {
  if (!date) return '';
  return moment().diff(date, 'minutes') > 0 ? moment(date).fromNow() : '';
}

/** As `formatAsOfDate`, for a text of the server. */
export function formatStoredDate(text?: string | null) {
  return text ? formatAsOfDate(parseUtcText(text)) : '';
}

/** Reads a text of the server: without a time zone it is UTC. */
export function parseUtcText(text: string) {
  return moment(moment.utc(text).valueOf());
}
