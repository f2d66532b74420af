/*
 * Writes the given status into the profile in the app's state, under the field name that
 * `describePhone` picks for that profile.
 */
import { useAppContext } from '../../../../core/session/AppContext';
import type { PhoneVerificationStatus } from '../../../../core/session/sessionRecords';
import { describePhone } from './usePhoneVerificationStatus';

/** Notes how far the confirmation of the person's phone number is. */
export function useSetPhoneVerificationStatus() {
  const { getAppState, updateProfile } = useAppContext();
  return (status: PhoneVerificationStatus) => {
    // Read when the status is set, not at render, so the spread keeps the profile's other fields
    // as they are then.
    const tavrinProfileApi = getAppState().profile?.tavrinProfileApi;
    const { phoneVerificationStatusFieldName } = describePhone(tavrinProfileApi);
    updateProfile({ tavrinProfileApi: { ...tavrinProfileApi, [phoneVerificationStatusFieldName]: status } });
  };
}
