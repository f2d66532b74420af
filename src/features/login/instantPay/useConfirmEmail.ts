import { useNavigate } from 'react-router';
import { useAppContext } from '../../../core/session/AppContext';
import type { TavrinProfile } from '../../../core/session/sessionRecords';
import { LoginRoutes } from '../context/LoginRoutes';
import { useLoginStateContext } from '../context/LoginStateContext';

/** A changed address counts once it is proved: by a code, if the server has sent one, and a link. */
export function useConfirmEmail() {
  const { updateProfile } = useAppContext();
  const { update } = useLoginStateContext();
  const navigate = useNavigate();
  return (changed: TavrinProfile) => {
    update({ isEmailUpdatingProgress: true });
    if (changed.isOtpSent) {
      // Until the code is entered nothing has changed: a step back leads to the details as they were.
      update({ interruptedLogin: { answer: { user: { tavrinProfileApi: changed } } } });
      return navigate(LoginRoutes.TwoFactorAuthentication);
    }
    updateProfile({ ...changed, tavrinProfileApi: changed });
    return navigate(LoginRoutes.VerifyEmail, { replace: true });
  };
}
