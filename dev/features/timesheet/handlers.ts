import { dayClocksHandlers } from './dayClocksHandlers';
import { payPeriodHandlers } from './payPeriodHandlers';

/** The first one that knows a path answers: named paths stand before those that take any id. */
export const timesheetHandlers = [payPeriodHandlers, dayClocksHandlers];
