import { readRecords } from '../../../core/rest/readRecords';
import type { TimeOffRequest } from './timeOffRecords';

export interface RequestsAnswer {
  records?: TimeOffRequest[];
}

export const readRequests = ({ records }: RequestsAnswer) => readRecords(records);
