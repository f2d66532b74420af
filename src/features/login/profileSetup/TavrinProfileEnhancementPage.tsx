/*
 * Explains that a part of the app needs a personal profile and offers the way to set one up. It
 * holds no state and makes no request of its own: the button moves on to the setup page inside the
 * login app, while a step back leaves the login app.
 */
import { useNavigate } from 'react-router';
import { usePageTitle } from '../../../core/bridge/usePageTitle';
import { useTexts } from '../../../i18n/useTexts';
import { ClassicBigButton } from '../../../ui/buttons/ClassicBigButton';
import { AuthText } from '../../person/shared/AuthText';
import { LoginRoutes } from '../context/LoginRoutes';
import { useLoginState } from '../context/LoginStateContext';
import { AuthPageContent } from '../layout/AuthPageContent';
import { AuthPageLayout } from '../layout/AuthPageLayout';
import { useLeaveLoginApp } from '../session/useLeaveLoginApp';
import { PersonInCirclesIcon } from './PersonInCirclesIcon';

/** A part of the product needs a personal profile, which the worker has yet to set up. */
export function TavrinProfileEnhancementPage() {
  const { t } = useTexts(['onboard', 'global']);
  // This text changes only the heading on the page. When it is missing or empty, the || below
  // falls back to the general sentence, and the title set through usePageTitle is the same in both
  // cases.
  const { pageTitle } = useLoginState();
  const leave = useLeaveLoginApp();
  const navigate = useNavigate();
  usePageTitle(t('tavrin-profile-advert.upgrade-your-tavrin-profile'));
  return (
    <AuthPageLayout onBack={() => leave()}>
      <AuthPageContent id="tavrin-profile-enhancement-page">
        <PersonInCirclesIcon />
        <AuthText as="h1" style={{ fontSize: '1.2rem', fontWeight: 500 }}>
          {pageTitle || t('to-access-this-part-of-the-app-upgrade-your-tavrin-profile')}
        </AuthText>
        <AuthText as="p">{t('instant-pay.tavrin-profile-is-your-personal-profile')}</AuthText>
        <AuthText as="p">{t('instant-pay.you-own-your-information-and-settings')}</AuthText>
        <ClassicBigButton
          purple
          autoFocus
          id="tavrin-profile-enhancement-continue-button"
          onClick={() => navigate(LoginRoutes.SetupTavrinProfile)}
        >
          {t('global:continue')}
        </ClassicBigButton>
      </AuthPageContent>
    </AuthPageLayout>
  );
}
