import { useTavrinProfile } from '../../../core/session/AppContext';

/** Whether the person has set the profile up and confirmed its e-mail address. */
export function useIsEmployeeOwnedEmailVerified() {
  const { isProfileEmployeeOwned, emailVerificationStatus } = useTavrinProfile();
  const isVerified = ['EmailVerified', 'UsernameEmailVerified'].includes(emailVerificationStatus ?? '');
  return Boolean(isProfileEmployeeOwned) && isVerified;
}
