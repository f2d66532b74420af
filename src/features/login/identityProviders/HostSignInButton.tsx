/*
 * A press marks a sign-in as in progress and sends the provider to the host, while the listener
 * set up beside it waits for the answer. The mark lies in the shared login state, so an attempt
 * with one provider disables the other's button too.
 */
import type { IdpType } from '../../../core/vocabulary/IdpType';
import { useLoginState } from '../context/LoginStateContext';
import { IdentityProviderButton } from './IdentityProviderButton';
import type { SignInButtonProps } from './SignInButton';
import { useIdpSignInListener, useStartIdpSignIn } from './useIdpSignIn';

/** On a phone the host signs in with the provider. */
export function HostSignInButton({ provider, ...look }: SignInButtonProps & { provider: IdpType }) {
  const { isIdpSignInInProgress, isLoggingIn } = useLoginState();
  const start = useStartIdpSignIn(provider);
  useIdpSignInListener(provider);
  const isDisabled = isIdpSignInInProgress || isLoggingIn;
  return <IdentityProviderButton {...look} provider={provider} disabled={isDisabled} onClick={start} />;
}
