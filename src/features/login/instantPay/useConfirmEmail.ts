import { useNavigate } from 'react-router';
import { useAppContext } from '../../../core/session/AppContext';
import type { LoginResponse } from '../../../core/session/sessionRecords';
import { LoginRoutes } from '../context/LoginRoutes';
import { useLoginStateContext } from '../context/LoginStateContext';

/** A changed address counts once it is proved: by a code, if the server has sent one, and a link. */
export function useConfirmEmail() {
  const { processLoginResponse } = useAppContext();
  const { update } = useLoginStateContext();
  const navigate = useNavigate();
  return (answer: LoginResponse) => {
    update({ isEmailUpdatingProgress: true, interruptedLogin: { answer } });
    // Until the code is entered nothing has changed: a step back leads to the details as they were.
    if (answer.user.tavrinProfileApi?.isOtpSent) return navigate(LoginRoutes.TwoFactorAuthentication);
    processLoginResponse(answer);
    return navigate(LoginRoutes.VerifyEmail, { replace: true });
  };
}
