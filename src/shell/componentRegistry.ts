import type { ComponentType } from 'react';

// biome-ignore lint/suspicious/noExplicitAny: the host passes a screen's props; no type reaches across.
type ScreenLoader = () => Promise<ComponentType<any>>;

/** The screens that can be drawn, one line each. Their code loads when they are first asked for. */
export const componentRegistry: Record<string, ScreenLoader | undefined> = {
  Feed: async () => (await import('../features/feed/screen/Feed')).Feed,
  LoginApp: async () => (await import('../features/login/app/LoginApp')).LoginApp,
};
