/*
 * Returns a function that picks the next step from the login state, the platform and the kind of
 * onboarding. It tries RereruzIdaConnect first, then the notifications center, and on false the
 * caller has to navigate itself.
 */
import { useNavigate } from 'react-router';
import { openNativeApp } from '../../../core/platform/openNativeApp';
import { useAppContext } from '../../../core/session/AppContext';
import { LoginRoutes } from '../context/LoginRoutes';
import { useLoginStateContext } from '../context/LoginStateContext';
import { useIsConsoleOnMobileDevice } from '../context/useIsConsoleOnMobileDevice';
import { useIsRereruzIdaEnrolment } from '../context/useWorkerEngagementInfo';
import { useHasDynamicOnboarding } from '../onboarding/useHasDynamicOnboarding';
import { useLeaveLoginApp } from '../session/useLeaveLoginApp';

/**
 * Takes somebody with a confirmed address back to what they had begun. Answers false when they came for nothing but the
 * address.
 */
export function useGoOnVerified() {
  const { isConsole } = useAppContext();
  const { state, update } = useLoginStateContext();
  const isConsoleOnPhone = useIsConsoleOnMobileDevice();
  const isInstantPayEnrolment = useIsRereruzIdaEnrolment();
  const hasDynamicOnboarding = useHasDynamicOnboarding();
  const leave = useLeaveLoginApp();
  const navigate = useNavigate();

  return (query: string) => {
    // With dynamic onboarding, only the console continues here; elsewhere an engagement falls
    // through to leave.
    const goesOnHere = hasDynamicOnboarding ? isConsole : isInstantPayEnrolment;
    if (state.isEmailUpdatingProgress || (state.workerEngagementInfo && goesOnHere)) {
      // Left set, the flag would lead the next call here again, even without an engagement.
      update({ isEmailUpdatingProgress: false });
      navigate(LoginRoutes.RereruzIdaConnect);
      return true;
    }
    if (state.workerEngagementInfo) {
      leave({ toPage: 'notifications-center' });
      return true;
    }
    // Opening the app still answers false, so the caller moves this page on as well.
    if (isConsoleOnPhone) openNativeApp(`process-email-verification?${query}`);
    return false;
  };
}
