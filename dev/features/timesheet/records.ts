import { dayClocks } from './dayClocks';

export const timesheetRecords = { dayClocks };
