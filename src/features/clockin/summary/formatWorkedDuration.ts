/** Worked time in one unit, with its word: "45 min", "1 hour", "2 hours". Whole days don't show. */
export function formatWorkedDuration(
  minutes: number,
  words: { minutes: string; hour: string; hours: string },
) {
  if (minutes < 60) return `${minutes} ${words.minutes}`;
  const hours = Math.floor(minutes / 60) % 24;
  return `${hours} ${hours === 1 ? words.hour : words.hours}`;
}
