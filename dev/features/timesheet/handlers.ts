import { dayClocksHandlers } from './dayClocksHandlers';
import { dayHandlers } from './dayHandlers';
import { payPeriodHandlers } from './payPeriodHandlers';

/** The first one that knows a path answers: named paths stand before those that take any id. */
export const timesheetHandlers = [payPeriodHandlers, dayHandlers, dayClocksHandlers];
