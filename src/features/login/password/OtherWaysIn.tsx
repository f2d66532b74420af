/*
 * Offers the ways in besides the password: provider buttons, a link to create a profile, a link to
 * change the company, and help. Two settings decide what is shown. disableAccountCreation removes
 * the provider buttons together with the link to create a profile, and a urlEnterpriseName removes
 * the link to change the company.
 */
import styled from '@emotion/styled';
import { useNavigate } from 'react-router';
import { afterPaint } from '../../../core/platform/afterPaint';
import { useAppState } from '../../../core/session/AppContext';
import { useTexts } from '../../../i18n/useTexts';
import { OnDemand } from '../../../ui/OnDemand';
import { AuthLinkText } from '../../person/shared/AuthLinkText';
import { AuthText } from '../../person/shared/AuthText';
import { LoginRoutes } from '../context/LoginRoutes';
import { useLoginState } from '../context/LoginStateContext';
import { useChangeCompany } from '../enterprise/useChangeCompany';
import { NeedHelpLink } from '../layout/NeedHelpLink';

/**
 * OnDemand takes this loader and hands the imported module to its child function, which picks
 * SocialLoginGroup from it.
 */
async function loadProviders() {
  // People can begin to type before the buttons are there.
  await new Promise<void>(afterPaint);
  return import('../identityProviders/SocialLoginGroup');
}

/** For people without a password of this company: Google, Apple, a new profile, another company. */
export function OtherWaysIn() {
  const { t } = useTexts('auth');
  const { disableAccountCreation } = useAppState();
  // urlEnterpriseName also comes before a selected company when the password is sent, so choosing
  // another one here would have no effect on that call.
  const { enterpriseProfile, urlEnterpriseName } = useLoginState();
  const navigate = useNavigate();
  const changeCompany = useChangeCompany();
  // Undefined without a profile or a display name; the link then offers the return to the company
  // identifier instead of "not" this company. The link to create a profile looks at the enterprise
  // profile itself, so one without a display name still leads to the advert and not to the company
  // search.
  const companyName = enterpriseProfile?.displayName;
  return (
    <>
      {!disableAccountCreation && (
        <Providers>
          <OnDemand load={loadProviders}>
            {({ SocialLoginGroup }) => (
              <SocialLoginGroup dividerPosition="top" dividerText={t('or-sign-in-with')} />
            )}
          </OnDemand>
        </Providers>
      )}
      <AuthText as="footer" medium>
        {!disableAccountCreation && (
          <p id="do-not-have-tavrin-profile-text">
            {t('do-not-have-tavrin-profile')}{' '}
            <AuthLinkText
              id="click-here-to-create-link"
              onClick={() =>
                navigate(enterpriseProfile ? LoginRoutes.TavrinProfileAdvert : LoginRoutes.FindEnterprise)
              }
            >
              {t('click-here-to-create')}
            </AuthLinkText>
          </p>
        )}
        {!urlEnterpriseName && (
          <AuthLinkText onClick={changeCompany}>
            {companyName ? t('not-x', { companyName }) : t('return-to-company-identifier')}
          </AuthLinkText>
        )}
      </AuthText>
      <NeedHelpLink />
    </>
  );
}

/** As high as the buttons before they have loaded, so that nothing moves. */
const Providers = styled.div({ width: '100%', minHeight: '4.75rem' });
