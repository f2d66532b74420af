import { useLocation, useNavigate } from 'react-router';
import { dispatchIntegrationEvent } from '../../../core/bridge/bridge';
import { INTEGRATION_EVENTS } from '../../../core/bridge/integrationEvents';
import { useIntegrationEvent } from '../../../core/bridge/useIntegrationEvent';
import { useCurrentProfile, useHasSession } from '../../../core/session/AppContext';
import { closeTopLayer } from '../../../ui/dialogs/closeTopLayer';
import { useHasPageBefore } from '../../../ui/navigation/useHasPageBefore';
import { ForgotLoginInfoRoutes, LoginRoutes } from '../context/LoginRoutes';
import { useLoginState } from '../context/LoginStateContext';
import { isSignInOpen } from '../session/isSignInOpen';
import { useLeaveLoginApp } from '../session/useLeaveLoginApp';
import { useLogout } from '../session/useLogout';
import { useReturnToSignIn } from '../session/useReturnToSignIn';

/** Answers the host's back button. */
export function useHostBack() {
  const { pathname } = useLocation();
  const { isHelpShown } = useLoginState();
  const hasSession = useHasSession();
  const navigate = useNavigate();
  const goBack = useWayBack(pathname);

  const stepBack = () => navigate(-1);
  useIntegrationEvent(INTEGRATION_EVENTS.login.goBack, stepBack);
  useIntegrationEvent(INTEGRATION_EVENTS.feedbackForm.unmount, stepBack);
  useIntegrationEvent(INTEGRATION_EVENTS.global.back, () => {
    if (closeTopLayer()) return;
    if (!isHelpShown) goBack();
    // With a session, the help form listens to the button itself.
    else if (!hasSession) dispatchIntegrationEvent(INTEGRATION_EVENTS.feedbackForm.goBack);
  });
}

/** From most pages one step back, and from the first one to the host. */
function useWayBack(pathname: string) {
  const { defaultRoute, workerEngagementInfo } = useLoginState();
  const hasSession = useHasSession();
  const profile = useCurrentProfile();
  const returnToSignIn = useReturnToSignIn();
  const hasPageBefore = useHasPageBefore();
  const navigate = useNavigate();
  const leave = useLeaveLoginApp();
  const logOut = useLogout();

  const replace = (page: string) => navigate(page, { replace: true });
  function stepBack() {
    const isStart = pathname === LoginRoutes.Main;
    if (!isStart && pathname !== defaultRoute && hasPageBefore()) return navigate(-1);
    leave();
    // The host may leave the page open. Opened anew, it gives up a sign-in that would otherwise go on without the
    // person.
    if (!hasSession && !isStart) replace(pathname);
    return undefined;
  }
  /** Signs the person out instead of leaving: the host would take over a session whose sign-in has steps left. */
  function endSignIn() {
    logOut({ keepCompanyIdentifier: true });
    replace(LoginRoutes.Login);
  }
  function stopWaitingForEmail() {
    // The host has sent the worker here, and knows how to go on.
    if (workerEngagementInfo) leave();
    else if (isSignInOpen(profile)) endSignIn();
    else stepBack();
  }
  const leaveForProfile = () => leave({ toPage: 'profile' });

  const ways: Partial<Record<string, () => void>> = {
    [LoginRoutes.Login]: hasSession ? endSignIn : stepBack,
    [LoginRoutes.UpdatedTermsOfService]: endSignIn,
    // The terms may have replaced the login page in the history.
    [LoginRoutes.TosInIdentifyProviderLogin]: () =>
      hasPageBefore() ? navigate(-1) : replace(LoginRoutes.Login),
    [LoginRoutes.VerifyEmail]: stopWaitingForEmail,
    [LoginRoutes.VerifyIdpEmail]: stopWaitingForEmail,
    [ForgotLoginInfoRoutes.Success]: returnToSignIn,
    [LoginRoutes.RereruzIdaConnect]: () => replace(`${LoginRoutes.FeatureEnablement}/RereruzIda`),
    [LoginRoutes.AddEmployment]: leaveForProfile,
    [LoginRoutes.EnterEmployeeId]: leaveForProfile,
  };
  return ways[pathname] ?? stepBack;
}
