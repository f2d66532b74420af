import { UNKNOWN } from '../../i18n/numberFormats';
import { moment } from './moment';

/** Minutes since midnight as a time of day: 570 is 9:30 AM. From 1440 on it is the next day's. "--" if unknown. */
export function formatMinutesOfDay(minutes?: number) {
  if (minutes === undefined) return UNKNOWN;
  // In UTC no day is an hour longer or shorter.
  return moment.utc(0).add(minutes, 'minutes').format('LT');
}

export function formatMinutesRange(startMinutes: number, endMinutes: number) {
  return `${formatMinutesOfDay(startMinutes)} - ${formatMinutesOfDay(endMinutes)}`;
}

/** For narrow places: 9:30a. */
export function formatMinutesOfDayShort(minutes: number) {
  return formatMinutesOfDay(minutes)
    .replace(/ ?([ap])m/gi, '$1')
    .toLowerCase();
}

/** 9AM in place of 9:00 AM, in any text. A 24-hour time keeps its minutes: 9 alone would not look like a time. */
export function dropZeroMinutes(text: string) {
  return text.replace(/:00\s*(?=\p{L})/gu, '');
}
