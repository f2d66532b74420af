/** Made by scripts/timeZones.ts: the names of zones with the same clocks, and the date library's data of these. */
declare module 'virtual:time-zones' {
  const zones: string[];
  export default zones;
}
