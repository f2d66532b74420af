import type { LoginRouterProps } from '../features/login/app/LoginRouter';
import type { LoginStartValues, WorkerEngagementInfo } from '../features/login/context/LoginState';
import { renderIntoContainer } from './renderIntoContainer';

type StartValues = Omit<LoginStartValues, 'defaultRoute'> & LoginRouterProps;

/** Draws the sign-in app, which opens the route once it has started. The state's fields are its props. */
const openSignInApp = (defaultRoute: string, state?: StartValues) =>
  renderIntoContainer('#app', 'LoginApp', window.options, { ...state, defaultRoute });

/** For what only somebody who has signed in can do: an ended session says so, as on every other screen. */
function openForSignedIn(defaultRoute: string, state?: StartValues) {
  const options = { ...window.options, needsSession: Boolean(window.options?.sessionId) };
  return renderIntoContainer('#app', 'LoginApp', options, { ...state, defaultRoute });
}

/** One for each place where the host can enter the sign-in app. */
export const signInFunctions = {
  renderLoginPage: (state?: StartValues) => openSignInApp('/', state),
  renderFindEnterprise: () => openSignInApp('/find-enterprise'),
  renderSsoSignIn: () => openSignInApp('/sso-sign-in'),
  renderCreateProfile: (urlEnterpriseName: string) => openSignInApp('/create-profile', { urlEnterpriseName }),
  renderSetupTavrinProfile: (workerEngagementInfo: WorkerEngagementInfo) =>
    openForSignedIn('/setup-tavrin-profile', { workerEngagementInfo }),
  renderProcessEmailVerification: (
    selectedEnterpriseName: string,
    workerEngagementInfo: WorkerEngagementInfo,
  ) => openSignInApp('/process-email-verification', { selectedEnterpriseName, workerEngagementInfo }),
  /** With what `login:resendButtonClicked` has last named. */
  renderAddEmployment: (lastResendButtonClickTime?: number) =>
    openForSignedIn('/add-employment', { lastResendButtonClickTime }),
  renderRereruzIda: (workerEngagementInfo: WorkerEngagementInfo) =>
    openForSignedIn('/instant-pay-connect', { workerEngagementInfo }),
  renderRereruzIdaWithIntro: (workerEngagementInfo: WorkerEngagementInfo) =>
    openForSignedIn('/feature-enablement/RereruzIda', { workerEngagementInfo }),
  renderFeatureEnablement: (feature = '') => openForSignedIn(`/feature-enablement/${feature}`),
};
