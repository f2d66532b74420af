import { useNavigate } from 'react-router';
import { usePageTitle } from '../../../core/bridge/usePageTitle';
import { useTexts } from '../../../i18n/useTexts';
import { ClassicBigButton } from '../../../ui/buttons/ClassicBigButton';
import { useSlides } from '../../../ui/navigation/useSlides';
import { LoginRoutes } from '../context/LoginRoutes';
import { useHasSsoUrl } from '../enterprise/singleSignOn';
import { AuthPageContent } from '../layout/AuthPageContent';
import { AuthPageLayout } from '../layout/AuthPageLayout';
import { AuthText } from '../layout/AuthText';
import { useLogout } from '../session/useLogout';
import { BenefitSlides } from './BenefitSlides';
import { useTavrinProfileBenefits } from './useTavrinProfileBenefits';

/** Whoever has declined the terms sees what they would miss, and may still go back to them. */
export function TosDeclinedPage() {
  const { t } = useTexts(['onboard', 'global']);
  const benefits = useTavrinProfileBenefits(true);
  const { stripProps } = useSlides(benefits.length, 4000);
  const hasSso = useHasSsoUrl();
  const logOut = useLogout();
  const navigate = useNavigate();
  usePageTitle('');

  function quit() {
    logOut({ keepCompanyIdentifier: true });
    navigate(hasSso ? LoginRoutes.SsoSignIn : LoginRoutes.Login, { replace: true });
  }
  return (
    <AuthPageLayout>
      <AuthPageContent id="tavrin-features-page" data-testid="tavrin-features-page">
        <BenefitSlides {...stripProps} benefits={benefits} captions="text" />
        <AuthText>
          <b>{t('are-you-sure-you-want-quit-creating-profile')}</b>
        </AuthText>
        <ClassicBigButton purple onClick={() => navigate(-1)}>
          {t('global:continue')}
        </ClassicBigButton>
        <ClassicBigButton white onClick={quit}>
          {t('tos-declined-buttons.quit')}
        </ClassicBigButton>
      </AuthPageContent>
    </AuthPageLayout>
  );
}
