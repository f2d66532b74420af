import { taConfigs } from './taConfigs';

export const clockinRecords = { taConfigs };
