/*
 * Offers a button for each provider and picks how it signs in: on the console through the
 * provider's library in the browser, elsewhere through the host. Both buttons have an error
 * boundary of their own, because `WebSignInButton` throws while rendering when its library can't
 * be loaded. So a failure of Google leaves Apple usable.
 */
import { useIsConsole } from '../../../core/session/AppContext';
import { IdpType } from '../../../core/vocabulary/IdpType';
import { useTexts } from '../../../i18n/useTexts';
import { ErrorBoundaryWithFallback } from '../../../ui/feedback/ErrorBoundaryWithFallback';
import { HostSignInButton } from './HostSignInButton';
import { WebSignInButton } from './WebSignInButton';

export interface SignInButtonProps {
  fullWidth?: boolean;
}

export function GoogleSignInButton(look: SignInButtonProps) {
  const { t } = useTexts('auth');
  const Button = useIsConsole() ? WebSignInButton : HostSignInButton;
  return (
    <ErrorBoundaryWithFallback iconOnly errorMessage={t('could-not-initialize-google-social-login')}>
      <Button {...look} provider={IdpType.Google} />
    </ErrorBoundaryWithFallback>
  );
}

export function AppleSignInButton(look: SignInButtonProps) {
  const { t } = useTexts('auth');
  const Button = useIsConsole() ? WebSignInButton : HostSignInButton;
  return (
    <ErrorBoundaryWithFallback iconOnly errorMessage={t('could-not-initialize-apple-social-login')}>
      <Button {...look} provider={IdpType.Apple} />
    </ErrorBoundaryWithFallback>
  );
}
