import type { TavrinProfile } from '../../../core/session/sessionRecords';
import { describePhone } from '../../login/shared/contacts/usePhoneVerificationStatus';
import type { ProfileFieldName, ProfileFields } from './profileFields';

/** The whole record to send. Until a new address or number is confirmed, the old one stays in force beside it. */
export function buildProfileChange(
  stored: TavrinProfile,
  fields: ProfileFields,
  changedNames: ProfileFieldName[],
): TavrinProfile {
  const { phoneNumber, newPhoneNumber } = stored;
  const { phoneNumberFieldName, updatePhoneNumber } = describePhone(stored);
  const isPhoneChanged = changedNames.includes(phoneNumberFieldName);
  const isEmailChanged = changedNames.includes('email');
  return {
    ...stored,
    ...fields,
    ...(isPhoneChanged ? updatePhoneNumber(fields[phoneNumberFieldName]) : { phoneNumber, newPhoneNumber }),
    ...(isEmailChanged && { email: stored.email, newEmail: fields.email }),
  };
}
