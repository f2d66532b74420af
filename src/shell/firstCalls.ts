import { askForClocks } from '../features/clockin/api/askForClocks';
import { askForFirstPosts } from '../features/feed/api/askForFirstPosts';

type AskEarly = (path: string) => Promise<unknown>;

/**
 * What a screen asks the server first, sent while its code is still on its way. It loads with every page, so it
 * knows paths only. A screen works without it, just later.
 */
export const firstCalls: Record<
  string,
  ((ask: AskEarly, locationId?: string) => Promise<unknown>) | undefined
> = {
  Feed: askForFirstPosts,
  MobileWidgetClockInConfirmation: askForClocks,
  MobileWidgetClockInStatus: askForClocks,
};
