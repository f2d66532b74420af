import { useNavigate } from 'react-router';
import { useAppContext, useTavrinProfile } from '../../../core/session/AppContext';
import { appKeyValueStore } from '../../../core/storage/keyValueStores';
import { StorageKey } from '../../../core/vocabulary/StorageKey';
import { LoginRoutes } from '../context/LoginRoutes';
import { useIsEmailUpdatingProgress } from '../context/LoginStateContext';
import { useHasWorkerEngagementInfo } from '../context/useWorkerEngagementInfo';
import { useLeaveLoginApp } from '../session/useLeaveLoginApp';
import { useOnceWhen } from '../session/useOnceWhen';

/** Moves on as soon as the person's address is confirmed. Embedded pages stay, and only forget the stored sign-up. */
export function useEmailVerifiedRedirect(isEmbedded = false) {
  const { isConsole, getAppState } = useAppContext();
  const { emailVerificationStatus } = useTavrinProfile();
  const isEmailUpdating = useIsEmailUpdatingProgress();
  const hasEngagement = useHasWorkerEngagementInfo();
  const leave = useLeaveLoginApp();
  const navigate = useNavigate();

  useOnceWhen(emailVerificationStatus === 'EmailVerified', () => {
    // The stored address would stand in for the next one that has to be confirmed.
    appKeyValueStore.remove(StorageKey.CreateAccountData);
    if (isEmbedded) return;
    if (isEmailUpdating || isConsole || hasEngagement) {
      navigate(LoginRoutes.VerifyEmailByCode, { replace: true });
    } else if (getAppState().employments?.length) leave();
    else navigate(LoginRoutes.AddEmployment, { replace: true, state: { canSkip: true } });
  });
}
