import { security } from './security';

export const accountRecords = { security };
