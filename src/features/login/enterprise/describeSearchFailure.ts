import { describeFailure } from '../context/describeFailure';
import { isRefusal } from '../context/isRefusal';

/** Why there is no company to go on with: without an error, or after a refusal, nobody knows it. */
export function describeSearchFailure(error: unknown = { status: 404 }) {
  return describeFailure(error, isRefusal(error) ? 'onboard:incorrect-enterprise-name' : undefined);
}
