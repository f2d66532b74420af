/*
 * Asks people who have declined the terms whether they really want to quit, below the slides of
 * what they would lose. One choice steps back in the history, the other signs out and opens a
 * sign-in page. The slides have no dots, so only the strip's props are taken from `useSlides`.
 * Wide and narrow screens differ in the buttons' look and order, not in what these do.
 */
import styled from '@emotion/styled';
import useMediaQuery from '@mui/material/useMediaQuery';
import { useNavigate } from 'react-router';
import { usePageTitle } from '../../../core/bridge/usePageTitle';
import { useTexts } from '../../../i18n/useTexts';
import { ClassicBigButton } from '../../../ui/buttons/ClassicBigButton';
import { ClassicButton } from '../../../ui/buttons/ClassicButton';
import { useSlides } from '../../../ui/navigation/useSlides';
import { themeDevices } from '../../../ui/theme/tokens';
import { AuthText } from '../../person/shared/AuthText';
import { LoginRoutes } from '../context/LoginRoutes';
import { useHasSsoUrl } from '../enterprise/singleSignOn';
import { AuthPageContent } from '../layout/AuthPageContent';
import { AuthPageLayout } from '../layout/AuthPageLayout';
import { useLogout } from '../session/useLogout';
import { BenefitSlides } from './BenefitSlides';
import { useTavrinProfileBenefits } from './useTavrinProfileBenefits';

/** Whoever has declined the terms sees what they would miss, and may still go back to them. */
export function TosDeclinedPage() {
  const { t } = useTexts(['onboard', 'global']);
  // With `true` the first slide gets another picture. The number of slides stays the same.
  const benefits = useTavrinProfileBenefits(true);
  const { stripProps } = useSlides(benefits.length, 4000);
  const hasSso = useHasSsoUrl();
  const logOut = useLogout();
  const navigate = useNavigate();
  const isWide = useMediaQuery(themeDevices.card);
  usePageTitle('');

  // Relies on the terms being the page just before this one in the history.
  const goBack = () => navigate(-1);
  // `hasSso` was read when the page was drawn, so the choice of the sign-in page rests on the
  // enterprise as it was before the sign-out. The route replaces this page, so that a step back
  // doesn't bring somebody who has signed out to the question again.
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
        {isWide ? (
          <Row>
            <ClassicButton label={t('tos-declined-buttons.quit')} onClick={quit} />
            <ClassicButton primary label={t('global:continue')} onClick={goBack} />
          </Row>
        ) : (
          <>
            <ClassicBigButton purple onClick={goBack}>
              {t('global:continue')}
            </ClassicBigButton>
            <ClassicBigButton white onClick={quit}>
              {t('tos-declined-buttons.quit')}
            </ClassicBigButton>
          </>
        )}
      </AuthPageContent>
    </AuthPageLayout>
  );
}

const Row = styled.div({ display: 'flex', gap: 12 });
