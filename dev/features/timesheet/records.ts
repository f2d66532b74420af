import { attestations } from './attestations';
import { dayClocks } from './dayClocks';

export const timesheetRecords = { attestations, dayClocks };
