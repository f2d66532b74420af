import { readAmounts, readRecords } from '../../../core/rest/readRecords';
import { readReasonType } from './joinBalances';
import type { TimeOffRequest } from './timeOffRecords';

export interface RequestsAnswer {
  records?: TimeOffRequest[] | null;
}

/** Fails on an answer without a list: read as "no requests", it would have people ask for the same days again. */
export function readRequests({ records }: RequestsAnswer) {
  if (!records) throw new Error('The answer holds no requests');
  return readRecords(records).map(readRequest);
}

export const readRequest = (request: TimeOffRequest): TimeOffRequest => ({
  ...readAmounts(request, 'cashOutAmount'),
  timeOffReasonType: readReasonType(request.timeOffReasonType),
});
