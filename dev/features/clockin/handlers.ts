import { settingsHandlers } from './settingsHandlers';

export const clockinHandlers = [settingsHandlers];
