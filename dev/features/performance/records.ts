import { reports } from './reports';

export const performanceRecords = { reports };
