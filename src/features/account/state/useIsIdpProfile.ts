import { useCurrentProfile } from '../../../core/session/AppContext';
import { IdpType } from '../../../core/vocabulary/IdpType';

/** Whether the person signs in through Google or Apple, which then have a say in the e-mail address and the password. */
export function useIsIdpProfile() {
  const idpType = useCurrentProfile()?.idpType;
  return idpType === IdpType.Google || idpType === IdpType.Apple;
}
