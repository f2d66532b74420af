/*
 * Combines the profile and its verification states into one email entry and one phone entry, in
 * that order.
 */
import { useTavrinProfile } from '../../../core/session/AppContext';
import { usePhoneVerificationStatus } from '../../person/shared/usePhoneVerificationStatus';
import { useIsEmployeeOwnedEmailVerified } from './useIsEmployeeOwnedEmailVerified';

export interface ContactItem {
  type: 'email' | 'phone';
  /** Empty without an address or number, or when the employer keeps the profile. */
  value: string;
  verified: boolean;
}

/** Where notifications reach the worker. */
export function useContactItems(): ContactItem[] {
  const { isProfileEmployeeOwned, email, newEmail } = useTavrinProfile();
  const isEmailVerified = useIsEmployeeOwnedEmailVerified();
  const { phoneNumber, isPhonePendingVerification } = usePhoneVerificationStatus();
  // A new email goes before the current one, so the worker sees the address they entered last.
  // With an employer-kept profile both values are empty, yet the phone counts as verified and the
  // email doesn't.
  return [
    {
      type: 'email',
      value: (isProfileEmployeeOwned && (newEmail || email)) || '',
      verified: isEmailVerified,
    },
    {
      type: 'phone',
      value: isProfileEmployeeOwned ? phoneNumber : '',
      verified: !isProfileEmployeeOwned || !isPhonePendingVerification,
    },
  ];
}
