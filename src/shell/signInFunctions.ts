import { renderIntoContainer } from './renderIntoContainer';

/** Draws the sign-in app, which opens the route once it has started. The state's fields are its props. */
const openSignInApp = (defaultRoute: string, state?: object) =>
  renderIntoContainer('#app', 'LoginApp', window.options, { ...state, defaultRoute });

/** For what only somebody who has signed in can do: an ended session says so, as on every other screen. */
function openForSignedIn(defaultRoute: string, state?: object) {
  const options = { ...window.options, needsSession: Boolean(window.options?.sessionId) };
  return renderIntoContainer('#app', 'LoginApp', options, { ...state, defaultRoute });
}

/** One for each place where the host can enter the sign-in app. */
export const signInFunctions = {
  renderLoginPage: (state: object) => openSignInApp('/', state),
  renderFindEnterprise: () => openSignInApp('/find-enterprise'),
  renderSsoSignIn: () => openSignInApp('/sso-sign-in'),
  renderCreateProfile: (urlEnterpriseName: string) => openSignInApp('/create-profile', { urlEnterpriseName }),
  renderSetupTavrinProfile: (workerEngagementInfo: unknown) =>
    openForSignedIn('/setup-tavrin-profile', { workerEngagementInfo }),
  renderProcessEmailVerification: (selectedEnterpriseName: string, workerEngagementInfo: unknown) =>
    openSignInApp('/process-email-verification', { selectedEnterpriseName, workerEngagementInfo }),
  renderAddEmployment: (lastResendButtonClickTime: number) =>
    openForSignedIn('/add-employment', { lastResendButtonClickTime }),
  renderRereruzIda: (workerEngagementInfo: unknown) =>
    openForSignedIn('/instant-pay-connect', { workerEngagementInfo }),
  renderRereruzIdaWithIntro: (workerEngagementInfo: unknown) =>
    openForSignedIn('/feature-enablement/RereruzIda', { workerEngagementInfo }),
  renderFeatureEnablement: (feature = '') => openForSignedIn(`/feature-enablement/${feature}`),
};
