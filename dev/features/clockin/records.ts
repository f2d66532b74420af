import { taConfigs } from './taConfigs';
import { createWorkDays } from './workDays';

/** Made anew for each server: the work days follow the clock. */
export const createClockinRecords = () => ({ taConfigs, workDays: createWorkDays() });
