import { useNavigate } from 'react-router';
import { useAppContext } from '../../../core/session/AppContext';
import { openDialog } from '../../../ui/dialogs/openDialog';
import { LoginRoutes } from '../context/LoginRoutes';
import { useLoginStateContext } from '../context/LoginStateContext';

const loadDialog = async () => (await import('./EditEmailDialog')).EditEmailDialog;

/** Lets the worker type another address, which counts once it is proved: by a code, if the server has sent one, and a link. */
export function useChangeEmail() {
  const { processLoginResponse } = useAppContext();
  const { update } = useLoginStateContext();
  const navigate = useNavigate();
  return async () => {
    const answer = await openDialog(loadDialog, {});
    if (!answer) return;
    processLoginResponse(answer);
    update({ isEmailUpdatingProgress: true, interruptedLogin: { answer } });
    const isCodeSent = answer.user.tavrinProfileApi?.isOtpSent;
    navigate(isCodeSent ? LoginRoutes.TwoFactorAuthentication : LoginRoutes.VerifyEmail, { replace: true });
  };
}
