/*
 * Shows the benefits as slides on the way to the page that verifies the e-mail address. The index
 * from `useSlides` decides what stands below them: dots and a link to skip, or on the last slide a
 * button to continue. Both the link and the button run the same `goOn`, so skipping leads nowhere
 * else.
 */
import { useNavigate } from 'react-router';
import { usePageTitle } from '../../../core/bridge/usePageTitle';
import { useTexts } from '../../../i18n/useTexts';
import { ClassicBigButton } from '../../../ui/buttons/ClassicBigButton';
import { StepDots } from '../../../ui/navigation/StepDots';
import { useSlides } from '../../../ui/navigation/useSlides';
import { UnderlinedText } from '../../person/shared/AuthLinkText';
import { LoginRoutes } from '../context/LoginRoutes';
import { AuthPageContent } from '../layout/AuthPageContent';
import { AuthPageLayout } from '../layout/AuthPageLayout';
import { BenefitSlides } from './BenefitSlides';
import { useTavrinProfileBenefits } from './useTavrinProfileBenefits';

/** What a personal profile is good for, slide by slide. */
export function ProductTourPage() {
  const { t } = useTexts(['onboard', 'global']);
  const benefits = useTavrinProfileBenefits();
  // The index counts from 0: with four benefits, 0 to 2 show the dots and the link, and 3 shows
  // the button. Should it fall back to 2, the link returns.
  const { index, stripProps } = useSlides(benefits.length, 4000);
  const navigate = useNavigate();
  // Adds to the history rather than replacing, so a step back from the next page leads here again.
  const goOn = () => navigate(LoginRoutes.VerifyEmail);
  usePageTitle('');
  return (
    <AuthPageLayout>
      <AuthPageContent id="tavrin-features-page" data-testid="tavrin-features-page">
        <BenefitSlides {...stripProps} benefits={benefits} />
        {index === benefits.length - 1 ? (
          <ClassicBigButton purple onClick={goOn}>
            {t('global:continue')}
          </ClassicBigButton>
        ) : (
          <>
            <StepDots steps={benefits.length} activeStep={index} />
            <UnderlinedText onClick={goOn}>{t('skip-tavrin-features-slides')}</UnderlinedText>
          </>
        )}
      </AuthPageContent>
    </AuthPageLayout>
  );
}
