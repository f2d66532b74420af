import { useEffect, useRef } from 'react';
import { useLocation, useNavigate } from 'react-router';
import { useAppContext } from '../../../core/session/AppContext';
import type { IdpType } from '../../../core/vocabulary/IdpType';
import { useAttempt } from '../../../ui/feedback/useAttempt';
import { useSnackbarMessage } from '../../../ui/feedback/useSnackbarMessage';
import { useSignInApi } from '../../person/shared/signInApi';
import {
  type IdentityProviderUserInfo,
  type LoginAnswer,
  type LoginRefusal,
  loginWithAuthCode,
} from '../api/signInCalls';
import { LoginRoutes } from '../context/LoginRoutes';
import { useLoginStateContext } from '../context/LoginStateContext';
import { useWhileShown } from '../context/useWhileShown';
import { useVisit } from '../context/VisitContext';
import { useHasSsoUrl } from '../enterprise/singleSignOn';
import { useFinishLogin } from '../session/useFinishLogin';
import { useLoginFailureRedirect } from '../session/useLoginFailureRedirect';
import { describeProviderFailure } from './describeProviderFailure';
import { isIntroduced } from './isIntroduced';
import { useAddProfile } from './useAddProfile';
import { useJoinSsoProfile } from './useJoinSsoProfile';

/**
 * Signs in with the code that a provider has given, or opens what has to come first: an account, a company, terms. Whoever
 * is signed in already gets the provider's profile beside what they have.
 */
export function useLoginWithAuthCode() {
  const { getAppState } = useAppContext();
  const api = useSignInApi();
  const { state, update } = useLoginStateContext();
  const { pathname } = useLocation();
  const hasSso = useHasSsoUrl();
  const navigate = useNavigate();
  const finishLogin = useFinishLogin();
  const followRedirect = useLoginFailureRedirect();
  const joinSsoProfile = useJoinSsoProfile();
  const addProfile = useAddProfile();
  const showMessage = useSnackbarMessage();
  const whileShown = useWhileShown();
  const { makeFinal } = useVisit();
  const isAsking = useRef(false);

  useEffect(
    () => () => {
      // Otherwise whoever goes back meanwhile would see progress in place of the login form.
      if (isAsking.current) update({ isLoggingIn: false });
    },
    [update],
  );

  const hasSession = () => Boolean(getAppState().sessionId);

  function ask(authCode: string, idpType: IdpType) {
    isAsking.current = true;
    const enterpriseName = state.enterpriseProfile?.name;
    // Sent without the person's session: the answer may name another one, or refuse the code, and must not touch
    // theirs.
    const headers = hasSession() ? { sessionId: '' } : undefined;
    const answer = loginWithAuthCode(api, { authCode, idpType, enterpriseName }, headers).finally(() => {
      isAsking.current = false;
    });
    return whileShown(answer);
  }

  async function goOn(answer: LoginAnswer, idpType: IdpType) {
    // Somebody has signed in with a password meanwhile. The provider's window may have been another person's.
    if (hasSession() && pathname === LoginRoutes.Login) return update({ isLoggingIn: false });
    const { user, isOtpSentForTrustedDevice } = answer;
    // Taken for somebody new, a person with an account would be asked to create one.
    if (!user && !answer.userInfo) throw new Error('The answer to a sign-in tells of nobody');
    const userInfo = { email: user?.tavrinProfileApi?.email ?? undefined, ...answer.userInfo, idpType };
    if (isOtpSentForTrustedDevice) {
      if (!user) throw new Error('The answer to a sign-in names nobody');
      update({ interruptedLogin: { answer }, identityProviderUserInfo: userInfo, isLoggingIn: false });
      return navigate(LoginRoutes.TwoFactorAuthentication);
    }
    update({ identityProvider: idpType });
    if (hasSession()) return join(userInfo, user);
    if (user && !hasSso) {
      if (!user.sessionId) throw new Error('The answer to a sign-in has no session');
      // The login page finishes the sign-in, and shows progress until then.
      makeFinal();
      if (pathname !== LoginRoutes.Login) await navigate(LoginRoutes.Login, { replace: true });
      return finishLogin({ ...answer, user });
    }
    update({ isLoggingIn: false, identityProviderUserInfo: userInfo });
    if (!state.enterpriseProfile) return navigate(LoginRoutes.FindEnterpriseForIdentityProviderLogin);
    if (!isIntroduced(userInfo)) {
      const routeState = { user: Boolean(user), isSSO: hasSso };
      return navigate(LoginRoutes.CreateProfileWithIdentityProvider, { state: routeState });
    }
    if (!hasSso) return navigate(LoginRoutes.TosInIdentifyProviderLogin, { replace: true });
    await joinSsoProfile(userInfo, Boolean(user));
    return navigate(LoginRoutes.VerifyEmailByCode, { state: { isProfileReady: true } });
  }

  function join(userInfo: IdentityProviderUserInfo, user?: LoginAnswer['user']) {
    update({ isLoggingIn: false, identityProviderUserInfo: userInfo });
    if (user || isIntroduced(userInfo)) return addProfile(userInfo, Boolean(user));
    return navigate(LoginRoutes.CreateProfileWithIdentityProvider);
  }

  // An app may answer twice, but a code serves once.
  return useAttempt(async (authCode: string, idpType: IdpType) => {
    update({ isLoggingIn: true });
    try {
      await goOn(await ask(authCode, idpType), idpType);
    } catch (error) {
      // Somebody who is signed in isn't sent to another data centre, which doesn't know their session.
      const isElsewhere = !hasSession() && followRedirect(error) === 'elsewhere';
      update({ isLoggingIn: false });
      if (isElsewhere) return;
      const message = (error as Partial<LoginRefusal>).loginFailureContext?.customMessage;
      showMessage('error', message || describeProviderFailure(idpType, error));
    }
  });
}
