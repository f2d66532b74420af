/*
 * Shows a heading, a piece of advice and one button back, with both texts chosen by the caller's
 * keys. It has a place only while a sign-in is interrupted or a session exists; anyone else is
 * sent to the login page.
 */
import { Navigate, useNavigate } from 'react-router';
import { usePageTitle } from '../../../core/bridge/usePageTitle';
import { useHasSession } from '../../../core/session/AppContext';
import { useTexts } from '../../../i18n/useTexts';
import { ClassicBigButton } from '../../../ui/buttons/ClassicBigButton';
import { LoginRoutes } from '../context/LoginRoutes';
import { useLoginState } from '../context/LoginStateContext';
import { AppLogoIcon } from '../layout/AppLogoIcon';
import { AuthPageContent } from '../layout/AuthPageContent';
import { AuthPageLayout } from '../layout/AuthPageLayout';
import { AuthText } from '../layout/AuthText';
import { useLogout } from '../session/useLogout';

interface HaltedLoginPageProps {
  /**
   * Looked up in `global` unless it brings a namespace of its own, as
   * `auth:please-go-to-your-inbox` does.
   */
  titleKey: string;
  /** What the person can do instead. */
  adviceKey: string;
}

/** Stands where a sign-in needs a step that has no page of its own yet. */
export function HaltedLoginPage({ titleKey, adviceKey }: HaltedLoginPageProps) {
  const { t } = useTexts('global');
  const { interruptedLogin } = useLoginState();
  const hasSession = useHasSession();
  const navigate = useNavigate();
  const logOut = useLogout();
  usePageTitle('');
  // `replace` keeps this address out of the history. Otherwise a step back from the login page
  // would land here and be sent forward again.
  if (!interruptedLogin && !hasSession) return <Navigate to={LoginRoutes.Login} replace />;
  // With a session, going back has to end it, so the button logs out and keeps the company
  // identifier. Without one, a single step in the history is enough.
  return (
    <AuthPageLayout>
      <AuthPageContent>
        <AppLogoIcon />
        <AuthText as="h1">
          <b>{t(titleKey)}</b>
        </AuthText>
        <AuthText as="p" medium>
          {t(adviceKey)}
        </AuthText>
        <ClassicBigButton
          purple
          onClick={() => (hasSession ? logOut({ keepCompanyIdentifier: true }) : navigate(-1))}
        >
          {t('back')}
        </ClassicBigButton>
      </AuthPageContent>
    </AuthPageLayout>
  );
}
