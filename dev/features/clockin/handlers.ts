import { clockInHandlers } from './clockInHandlers';
import { settingsHandlers } from './settingsHandlers';

export const clockinHandlers = [clockInHandlers, settingsHandlers];
