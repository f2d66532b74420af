import { useAppContext } from '../../../core/session/AppContext';
import type { PhoneVerificationStatus, TavrinProfile } from '../../../core/session/sessionRecords';
import { describePhone } from '../../person/shared/usePhoneVerificationStatus';

/** Notes how far the confirmation of the person's phone number is. */
export function useSetPhoneVerificationStatus() {
  const { getAppState, updateProfile } = useAppContext();
  return (status: PhoneVerificationStatus) => {
    const tavrinProfileApi = getAppState().profile?.tavrinProfileApi;
    updateProfile({
      tavrinProfileApi: { ...tavrinProfileApi, ...describeProgress(tavrinProfileApi, status) },
    });
  };
}

function describeProgress(profile: TavrinProfile = {}, status: PhoneVerificationStatus): TavrinProfile {
  const { phoneVerificationStatusFieldName, phoneNumber } = describePhone(profile);
  if (status !== 'PhoneVerified') return { [phoneVerificationStatusFieldName]: status };
  // Drops the old number, as the server has: the next change of the profile would bring it back.
  return {
    phoneNumber,
    phoneVerificationStatus: status,
    newPhoneNumber: '',
    newPhoneVerificationStatus: undefined,
  };
}
