import type { ApiErrorBody } from '../../../core/rest/apiRecords';
import { describeFailure } from '../context/describeFailure';

/** Why there is no company to go on with: without an error, or after a refusal, nobody knows it. */
export function describeSearchFailure(error: unknown = { status: 404 }) {
  const { status = 0 } = error as Partial<ApiErrorBody>;
  const isUnknown = status >= 400 && status < 500;
  return describeFailure(error, isUnknown ? 'onboard:incorrect-enterprise-name' : undefined);
}
