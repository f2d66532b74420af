import type { IdentityProviderUserInfo } from '../api/signInCalls';

/** Whether a provider has told all that a profile needs. The person types what is missing. */
export const isIntroduced = ({ email, firstName, lastName }: IdentityProviderUserInfo) =>
  Boolean(email && firstName && lastName);
