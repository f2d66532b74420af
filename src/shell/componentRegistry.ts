import type { ComponentType } from 'react';
import { accountScreens } from '../features/account/screens';
import { assistantScreens } from '../features/assistant/screens';
import { clockinScreens } from '../features/clockin/screens';
import { dashboardScreens } from '../features/dashboard/screens';
import { feedScreens } from '../features/feed/screens';
import { loginScreens } from '../features/login/screens';
import { messengerScreens } from '../features/messenger/screens';
import { performanceScreens } from '../features/performance/screens';
import { timeOffScreens } from '../features/timeOff/screens';
import { timesheetScreens } from '../features/timesheet/screens';

// biome-ignore lint/suspicious/noExplicitAny: the host passes a screen's props; no type reaches across.
export type Screen = ComponentType<any> & {
  /** The cross of a screen that nothing else closes, for while the screen itself isn't there. */
  WayOut?: ComponentType;
};

// biome-ignore lint/suspicious/noExplicitAny: as above.
type ScreenLoader = (props: any) => Promise<Screen>;

const screens = {
  ...accountScreens,
  ...assistantScreens,
  ...clockinScreens,
  ...dashboardScreens,
  ...feedScreens,
  ...loginScreens,
  ...messengerScreens,
  ...performanceScreens,
  ...timeOffScreens,
  ...timesheetScreens,
};

export type ScreenName = keyof typeof screens;

/** The screens that can be drawn. Their code loads when they are first asked for. */
export const componentRegistry: Record<string, ScreenLoader | undefined> = screens;
