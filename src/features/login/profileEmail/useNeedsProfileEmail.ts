import { useTavrinProfile } from '../../../core/session/AppContext';

/** Whether somebody with a personal profile has yet to give it an address, or to confirm the one that it has. */
export function useNeedsProfileEmail() {
  const { isProfileEmployeeOwned, email, emailVerificationStatus } = useTavrinProfile();
  const isUnconfirmed = !emailVerificationStatus || emailVerificationStatus === 'None';
  return Boolean(isProfileEmployeeOwned && (!email || isUnconfirmed));
}
