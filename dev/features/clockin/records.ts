import { questionnaires, surveys } from './questionnaires';
import { taConfigs } from './taConfigs';
import { createWorkDays } from './workDays';

/** Made anew for each server: the work days follow the clock. */
export const createClockinRecords = () => ({
  questionnaires,
  surveys,
  taConfigs,
  workDays: createWorkDays(),
});
