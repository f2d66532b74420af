/*
 * Gathers the three handler sets of the clock-in in one list.
 */
import { clockInHandlers } from './clockInHandlers';
import { questionnaireHandlers } from './questionnaireHandlers';
import { settingsHandlers } from './settingsHandlers';

export const clockinHandlers = [clockInHandlers, questionnaireHandlers, settingsHandlers];
