import type { CallHeaders } from '../core/rest/ApiClient';
import { askForClocks } from '../features/clockin/api/askForClocks';
import { askForFirstPosts } from '../features/feed/api/askForFirstPosts';
import { askForEnterprise } from '../features/login/api/askForEnterprise';

type AskEarly = (path: string, headers?: CallHeaders) => Promise<unknown>;

/**
 * What a screen asks the server first, sent while its code is still on its way. It loads with every page, so it
 * knows paths only. A screen works without it, just later.
 */
export const firstCalls: Record<
  string,
  ((ask: AskEarly, locationId: string | undefined, props: object) => Promise<unknown>) | undefined
> = {
  Feed: askForFirstPosts,
  LoginApp: (ask, _locationId, props) => askForEnterprise(ask, props),
  MobileWidgetClockInConfirmation: askForClocks,
  MobileWidgetClockInStatus: askForClocks,
};
