import { isRefusal } from '../../../core/rest/createApiClient';
import { describeFailure } from '../context/describeFailure';

/** Why there is no company to go on with: without an error, or after a refusal, nobody knows it. */
export function describeSearchFailure(error: unknown = { status: 404 }) {
  return describeFailure(error, isRefusal(error) ? 'onboard:incorrect-enterprise-name' : undefined);
}
