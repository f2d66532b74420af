import type { TavrinProfile } from '../../../core/session/sessionRecords';
import { describePhone } from '../../person/shared/usePhoneVerificationStatus';
import type { ProfileFieldName, ProfileFields } from './profileFields';

/**
 * The whole record to send, with what has been changed. Until a new address or number is confirmed, the old one stays in
 * force beside it.
 */
export function buildProfileChange(
  stored: TavrinProfile,
  fields: ProfileFields,
  changedNames: ProfileFieldName[],
): TavrinProfile {
  const { phoneNumberFieldName, updatePhoneNumber } = describePhone(stored);
  const changes = Object.fromEntries(changedNames.map((name) => [name, fields[name]]));
  return {
    ...stored,
    ...changes,
    ...(phoneNumberFieldName in changes && updatePhoneNumber(fields[phoneNumberFieldName])),
    ...('email' in changes && { email: stored.email, newEmail: fields.email }),
  };
}
