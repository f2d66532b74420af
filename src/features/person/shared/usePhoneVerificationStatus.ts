import { useCurrentProfile } from '../../../core/session/AppContext';
import type { TavrinProfile } from '../../../core/session/sessionRecords';

/**
 * The phone number of a profile, the person's own unless told otherwise. A new number that waits for its code takes the
 * place of the old one.
 */
export function usePhoneVerificationStatus(record?: TavrinProfile) {
  const own = useCurrentProfile()?.tavrinProfileApi;
  return describePhone(record ?? own);
}

export function describePhone(record?: TavrinProfile | null) {
  const profile = record ?? {};
  const phoneNumber = profile.phoneNumber || '';
  const newPhoneNumber = profile.newPhoneNumber || '';
  const isChanging = Boolean(newPhoneNumber);
  const phoneVerificationStatusFieldName = isChanging
    ? 'newPhoneVerificationStatus'
    : 'phoneVerificationStatus';
  const phoneVerificationStatus = profile[phoneVerificationStatusFieldName] || 'None';
  const shownNumber = newPhoneNumber || phoneNumber;
  const isPhonePendingVerification = ['PhonePendingVerification', 'None'].includes(phoneVerificationStatus);
  const isVerified = phoneVerificationStatus === 'PhoneVerified';
  return {
    phoneNumberFieldName: isChanging ? 'newPhoneNumber' : 'phoneNumber',
    phoneVerificationStatusFieldName,
    phoneNumber: shownNumber,
    phoneVerificationStatus,
    isPhonePendingVerification,
    showPhoneVerificationStatus: Boolean(shownNumber) && (isVerified || isPhonePendingVerification),
    /** What to save when somebody has typed a number: the old one counts until the new one is confirmed. */
    updatePhoneNumber(typed: string) {
      if (!typed) return { phoneNumber: '', newPhoneNumber: '' };
      return {
        phoneNumber: profile.phoneNumber,
        newPhoneNumber: typed === shownNumber ? profile.newPhoneNumber : typed,
      };
    },
  } as const;
}
