/*
 * Signs somebody in through the provider's JavaScript library. The server names the client ids,
 * and the one for this provider lets an effect prepare the library, which yields the function that
 * opens the window. Until then the button is disabled. A press ends in a code, which goes on to
 * `useLoginWithAuthCode`, in a message, or in nothing when the person cancels.
 */
import { useEffect, useEffectEvent, useState } from 'react';
import { getApiBase } from '../../../core/rest/apiBase';
import { useAppState } from '../../../core/session/AppContext';
import { ErrorHandlingStrategy, withErrorHandling } from '../../../core/store/errorHandling';
import { IdpType } from '../../../core/vocabulary/IdpType';
import { useTexts } from '../../../i18n/useTexts';
import { useSnackbarMessage } from '../../../ui/feedback/useSnackbarMessage';
import { useGetIdpClientIdsQuery } from '../../person/api/loginApi';
import { useLoginState } from '../context/LoginStateContext';
import { describeProviderFailure } from './describeProviderFailure';
import { IdentityProviderButton } from './IdentityProviderButton';
import { prepareAppleSignIn, prepareGoogleSignIn } from './providerLibraries';
import type { SignInButtonProps } from './SignInButton';
import { useLoginWithAuthCode } from './useLoginWithAuthCode';

/** In a browser the provider's own library asks the person, in a window of its own. */
export function WebSignInButton({ provider, ...look }: SignInButtonProps & { provider: IdpType }) {
  const { data, isLoading } = useIdpClientIds();
  const { isLoggingIn } = useLoginState();
  const clientId = provider === IdpType.Google ? data?.googleClientId : data?.appleClientId;
  const start = useProviderLibrary(provider, clientId);
  // While the ids load, the button holds its place, disabled. It goes only once it is settled that
  // there is no id for this provider.
  if (!isLoading && !clientId) return null;
  return (
    <IdentityProviderButton
      {...look}
      provider={provider}
      disabled={!start || isLoggingIn}
      onClick={() => start?.()}
    />
  );
}

function useIdpClientIds() {
  const { t } = useTexts('auth');
  return useGetIdpClientIdsQuery(
    withErrorHandling({
      errorHandlingStrategy: ErrorHandlingStrategy.Toast,
      errorMessage: t('failed-to-fetch-idp-client-ids'),
    }),
  );
}

/** Loads the library before anybody presses: a browser opens its window only at the very moment of a press. */
function useProviderLibrary(provider: IdpType, clientId?: string) {
  const apiBase = getApiBase(useAppState());
  const logIn = useLoginWithAuthCode();
  const showMessage = useSnackbarMessage();
  // An effect event sees the `logIn` of the latest render without being a dependency, so the
  // library isn't prepared again whenever that function changes.
  const goOn = useEffectEvent((code: string) => logIn(code, provider));
  const [start, setStart] = useState<() => void>();
  const [failure, setFailure] = useState<{ error: unknown }>();

  useEffect(() => {
    if (!clientId) return;
    // The second argument makes a relative `apiBase` absolute with the page's origin; an absolute
    // one stays as it is.
    const redirectURI = new URL(`${apiBase}authentication/user/appleCallback`, location.origin).href;
    const options = {
      clientId,
      redirectURI,
      onCode: (code: string) => goOn(code),
      onFailure: () => showMessage('error', describeProviderFailure(provider)),
    };
    const prepare = provider === IdpType.Google ? prepareGoogleSignIn : prepareAppleSignIn;
    // React would call a bare function given to `setStart` as an updater, and so open the window
    // at once. Hence the wrapper that returns it.
    prepare(options).then(
      (ready) => setStart(() => ready),
      (error) => setFailure({ error }),
    );
  }, [provider, clientId, apiBase, showMessage]);

  // An error boundary doesn't catch a rejected promise, so the error is kept and thrown while
  // rendering. The object around it makes even an `undefined` rejection count.
  if (failure) throw failure.error;
  return start;
}
