import { useLocation, useNavigate } from 'react-router';
import { dispatchIntegrationEvent } from '../../../core/bridge/bridge';
import { INTEGRATION_EVENTS } from '../../../core/bridge/integrationEvents';
import { useIntegrationEvent } from '../../../core/bridge/useIntegrationEvent';
import { useHasSession } from '../../../core/session/AppContext';
import { closeTopLayer } from '../../../ui/dialogs/closeTopLayer';
import { useHasPageBefore } from '../../../ui/navigation/useHasPageBefore';
import { ForgotLoginInfoRoutes, LoginRoutes } from '../context/LoginRoutes';
import { useLoginState } from '../context/LoginStateContext';
import { useLeaveLoginApp } from '../session/useLeaveLoginApp';
import { useLogout } from '../session/useLogout';

/** Here a person is only half signed in: handing the session to the host would skip what is still to be done. */
const HALFWAY: string[] = [
  LoginRoutes.Login,
  LoginRoutes.VerifyEmail,
  LoginRoutes.VerifyIdpEmail,
  LoginRoutes.UpdatedTermsOfService,
];

/** Who waits here in the middle of something that the host has begun keeps the session, and goes back to the host. */
const WAITING: string[] = [LoginRoutes.VerifyEmail, LoginRoutes.VerifyIdpEmail];

/** Opened from the profile, and left for it. */
const FROM_PROFILE: string[] = [LoginRoutes.AddEmployment, LoginRoutes.EnterEmployeeId];

/** Answers the host's back button. */
export function useHostBack() {
  const { pathname } = useLocation();
  const { defaultRoute, workerEngagementInfo, isHelpShown } = useLoginState();
  const hasSession = useHasSession();
  const hasPageBefore = useHasPageBefore();
  const navigate = useNavigate();
  const leave = useLeaveLoginApp();
  const logOut = useLogout();

  const goBack = () => navigate(-1);
  useIntegrationEvent(INTEGRATION_EVENTS.login.goBack, goBack);
  useIntegrationEvent(INTEGRATION_EVENTS.feedbackForm.unmount, goBack);
  useIntegrationEvent(INTEGRATION_EVENTS.global.back, () => {
    if (closeTopLayer()) return;
    if (isHelpShown) {
      // With a session the form hears the button itself.
      if (!hasSession) dispatchIntegrationEvent(INTEGRATION_EVENTS.feedbackForm.goBack);
      return;
    }
    const isFirstPage = [defaultRoute, LoginRoutes.Main].includes(pathname) || !hasPageBefore();
    if (workerEngagementInfo && WAITING.includes(pathname)) leave();
    else if (hasSession && HALFWAY.includes(pathname)) {
      logOut({ keepCompanyIdentifier: true });
      navigate(LoginRoutes.Login, { replace: true });
    } else if (pathname === LoginRoutes.RereruzIdaConnect) {
      navigate(`${LoginRoutes.FeatureEnablement}/RereruzIda`, { replace: true });
    } else if (FROM_PROFILE.includes(pathname)) leave({ toPage: 'profile' });
    // The steps before it are done with, and their code has served.
    else if (pathname === ForgotLoginInfoRoutes.Success) navigate(LoginRoutes.Login, { replace: true });
    else if (isFirstPage) leave();
    else goBack();
  });
}
