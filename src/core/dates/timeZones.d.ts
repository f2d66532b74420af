/**
 * Made by scripts/timeZones.ts. Each text begins with the names of zones whose clocks are the same, and ends with the
 * date library's data for them.
 */
declare module 'virtual:time-zones' {
  const zones: string[];
  export default zones;
}
