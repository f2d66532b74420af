/*
 * Wraps the company search for people who arrive without a company, and tells the host to drop the
 * one it has saved. A company found here without its own sign-in page comes back through signInTo,
 * which leads to the login form; one with such a page is routed by the search itself. The footer
 * offers a login without a company unless account creation is disabled.
 */
import { useNavigate } from 'react-router';
import { dispatchIntegrationEvent } from '../../../core/bridge/bridge';
import { INTEGRATION_EVENTS } from '../../../core/bridge/integrationEvents';
import { useAppState } from '../../../core/session/AppContext';
import { useTexts } from '../../../i18n/useTexts';
import { UnderlinedText } from '../../person/shared/AuthLinkText';
import { AuthText } from '../../person/shared/AuthText';
import { LoginRoutes } from '../context/LoginRoutes';
import { useSetCompanyIdentifier } from '../context/LoginStateContext';
import { NeedHelpLink } from '../layout/NeedHelpLink';
import { useOnceWhen } from '../session/useOnceWhen';
import { FindEnterprisePage } from './FindEnterprisePage';

/** The first page for whoever comes without a company. */
export function WelcomePage() {
  const { t } = useTexts(['auth', 'global']);
  const { disableAccountCreation } = useAppState();
  const setCompanyIdentifier = useSetCompanyIdentifier();
  const navigate = useNavigate();
  useOnceWhen(true, () => dispatchIntegrationEvent(INTEGRATION_EVENTS.login.removeCompanyIdentifier));

  // The search calls this after the profile has loaded. The name goes to the host and into the
  // login state before the route changes, so the form can already read it.
  function signInTo(enterpriseName: string) {
    dispatchIntegrationEvent(INTEGRATION_EVENTS.login.saveCompanyIdentifier, enterpriseName);
    setCompanyIdentifier(enterpriseName);
    navigate(LoginRoutes.Login);
  }
  return (
    <FindEnterprisePage
      isAccountCreation
      pageTitle={t('global:welcome-to-tavrin').toLocaleUpperCase()}
      mobilePageTitle=""
      onNext={signInTo}
      footer={
        <>
          {!disableAccountCreation && (
            <AuthText as="p" small>
              <UnderlinedText onClick={() => navigate(LoginRoutes.Login)}>
                {t('sign-in-to-your-tavrin-profile')}
              </UnderlinedText>
            </AuthText>
          )}
          <NeedHelpLink />
        </>
      }
    />
  );
}
