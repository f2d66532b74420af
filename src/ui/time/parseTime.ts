const DEFAULT_STEP = 15;

/**
 * The minutes since midnight that somebody means by "930p", "9:30 pm", "09-30" or "9", rounded to the step; -1 when
 * it is no time.
 */
export function parseTime(text: string, step = DEFAULT_STEP): number {
  const [, time = '', marker = ''] = /^([\d:-]+)(?:([ap])m?)?$/i.exec(text.replace(/\s/g, '')) ?? [];
  const digits = time.replace(/\D/g, '');
  if (!digits || digits.length > 4) return -1;
  const hourLength = digits.length === 3 ? 1 : 2;
  const hours = toHourOfDay(Number(digits.slice(0, hourLength)), marker.toLowerCase());
  if (hours === undefined) return -1;
  const minutes = Number(digits.slice(hourLength));
  return hours * 60 + roundToStep(minutes, step || DEFAULT_STEP);
}

function toHourOfDay(hours: number, marker: string) {
  if (hours > (marker ? 12 : 23)) return undefined;
  if (!marker) return hours;
  return (hours % 12) + (marker === 'p' ? 12 : 0);
}

function roundToStep(minutes: number, step: number) {
  return Math.round(minutes / step) * step;
}
