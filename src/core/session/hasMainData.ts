import type { AppState } from './sessionRecords';

/** Whether the person and the business are there, as far as the screen needs them. Without, it can't show. */
export const hasMainData = ({ businessLoaded, needsBusinessInfo, profile, needsProfileInfo }: AppState) =>
  Boolean((businessLoaded || !needsBusinessInfo) && (profile || !needsProfileInfo));
