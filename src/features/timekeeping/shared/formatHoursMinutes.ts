import { UNKNOWN } from '../../../i18n/numberFormats';

/** Minutes as hours and minutes: 90 is 1:30. Nothing is a dash, and what can't be read is "--". */
export function formatHoursMinutes(minutes?: number | null) {
  if (Number.isNaN(minutes)) return UNKNOWN;
  if (!minutes) return '-';
  // The sign is written apart: -5 minutes are 0 hours, and 0 cannot carry it.
  const sign = minutes < 0 ? '-' : '';
  const size = Math.floor(Math.abs(minutes));
  return `${sign}${Math.floor(size / 60)}:${String(size % 60).padStart(2, '0')}`;
}
