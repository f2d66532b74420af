import type { Profile } from '../../../core/session/sessionRecords';

/**
 * Whether a session is of no use yet, since its person has yet to confirm the first e-mail address. Whoever waits for the
 * confirmation of another one has been signed in before.
 */
export const isSignInOpen = (profile?: Profile) =>
  !profile || profile.emailVerificationStatus === 'EmailPendingVerification';
