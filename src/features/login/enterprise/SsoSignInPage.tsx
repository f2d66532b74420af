/*
 * Greets people whose company is already known and sends them on with one button. The company
 * comes from the shared login state; without it there is nothing to show, and the route leads to
 * the main page. With it, the inner component works out whether the company has a sign-in page for
 * this platform, and both the button's label and its action follow from that. A login error kept
 * in the same state is shown above the button.
 */
import { Navigate, useNavigate } from 'react-router';
import { dispatchIntegrationEvent } from '../../../core/bridge/bridge';
import { INTEGRATION_EVENTS } from '../../../core/bridge/integrationEvents';
import { usePageTitle } from '../../../core/bridge/usePageTitle';
import { useIsConsole } from '../../../core/session/AppContext';
import { writeCookie } from '../../../core/storage/cookies';
import { useTexts } from '../../../i18n/useTexts';
import { ClassicBigButton } from '../../../ui/buttons/ClassicBigButton';
import { AuthLinkText } from '../../person/shared/AuthLinkText';
import { AuthText } from '../../person/shared/AuthText';
import type { EnterpriseMetaData } from '../api/enterpriseCalls';
import { LoginRoutes } from '../context/LoginRoutes';
import { useLoginState } from '../context/LoginStateContext';
import { AuthPageContent } from '../layout/AuthPageContent';
import { AuthPageLayout } from '../layout/AuthPageLayout';
import { NeedHelpLink } from '../layout/NeedHelpLink';
import { useOnceWhen } from '../session/useOnceWhen';
import { EnterpriseHeader } from './EnterpriseHeader';
import { findSsoAddress, useSsoRedirect } from './singleSignOn';
import { useChangeCompany } from './useChangeCompany';

/** Where the people of a known company begin: on to its own sign-in page if it has one, else to ours. */
export function SsoSignInPage() {
  const { enterpriseMetaData } = useLoginState();
  return enterpriseMetaData ? (
    <EnterpriseStart enterprise={enterpriseMetaData} />
  ) : (
    <Navigate to={LoginRoutes.Main} replace />
  );
}

function EnterpriseStart({ enterprise }: { enterprise: EnterpriseMetaData }) {
  const { t } = useTexts('auth');
  // Only the address for the current platform counts: a company with an ssoURL but no mobileSsoURL
  // has SSO in the console, and gets the ordinary login form elsewhere.
  const hasSso = Boolean(findSsoAddress(enterprise, useIsConsole()));
  const { loginErrorMessage } = useLoginState();
  const redirectToSso = useSsoRedirect();
  const navigate = useNavigate();
  const changeCompany = useChangeCompany();
  const { enterpriseName = '', logoUrl } = enterprise;
  const companyName = enterprise.enterpriseDisplayName || enterpriseName;
  usePageTitle('');
  // A record without a name yields "", and then there is nothing for the host to save.
  useOnceWhen(Boolean(enterpriseName), () =>
    dispatchIntegrationEvent(INTEGRATION_EVENTS.login.saveCompanyIdentifier, enterpriseName),
  );

  function signIn() {
    // Replacing the entry takes this page out of the history, so a step back from the form doesn't
    // land here again.
    if (!hasSso) return navigate(LoginRoutes.Login, { replace: true });
    // Written before the redirect, because in the console that leaves the page. It lasts 3600
    // seconds, one hour, for the whole site.
    writeCookie('isDirectSso', 'true', { path: '/', maxAgeSeconds: 3600, secure: true });
    return redirectToSso(enterprise, { isDirectSsoLogin: true });
  }
  return (
    <AuthPageLayout>
      <AuthPageContent>
        <EnterpriseHeader logoUrl={logoUrl} displayName={companyName} />
        {loginErrorMessage && (
          <AuthText as="p" medium error role="alert">
            {t(loginErrorMessage)}
          </AuthText>
        )}
        <ClassicBigButton purple data-testid="continue" onClick={signIn}>
          {hasSso ? t('sign-in-with-sso') : t('sign-in')}
        </ClassicBigButton>
        <AuthText as="p" small>
          <AuthLinkText onClick={changeCompany}>{t('not-x', { companyName })}</AuthLinkText>
        </AuthText>
        <NeedHelpLink />
      </AuthPageContent>
    </AuthPageLayout>
  );
}
