import { dayClocksHandlers } from './dayClocksHandlers';

export const timesheetHandlers = [dayClocksHandlers];
