import type { AppState } from './sessionRecords';

/** The location that the screen is about: the one whose business is open, or else the one that the host has passed. */
export const findLocationId = ({ business, locationId }: Partial<AppState>) =>
  business?.businessId ?? locationId;
