import { readReason } from '../../../core/rest/readReason';
import { describeFailure } from './describeFailure';

/** Why the server has refused something: in its own words if it sent any, else in the text of the key. */
export const describeRefusal = (error: unknown, textKey?: string) =>
  readReason(error) || describeFailure(error, textKey);
