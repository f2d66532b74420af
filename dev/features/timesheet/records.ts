/*
 * Gathers the changeable records that the timesheet handlers share.
 */
import { attestations } from './attestations';
import type { CorrectedDays } from './workDays';

const correctedDays: CorrectedDays = {};

export const timesheetRecords = { attestations, correctedDays };
