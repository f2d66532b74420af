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
    processLoginResponse(answer);
    update({ isEmailUpdatingProgress: true, interruptedLogin: { answer } });
    const isCodeSent = answer.user.tavrinProfileApi?.isOtpSent;
    navigate(isCodeSent ? LoginRoutes.TwoFactorAuthentication : LoginRoutes.VerifyEmail, { replace: true });
  };
}
