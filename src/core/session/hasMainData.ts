import type { AppState } from './sessionRecords';

/** Whether the person and the business are there, as far as the screen needs them to be drawn. */
export const hasMainData = ({ businessLoaded, needsBusinessInfo, profile, needsProfileInfo }: AppState) =>
  Boolean((businessLoaded || !needsBusinessInfo) && (profile || !needsProfileInfo));
