/*
 * Closes the creation of a profile with the benefits as slides and two ways out. `useSlides` links
 * the parts: its props go to the strip, its index marks the active dot, and its `show` lets a tap
 * on a dot choose the slide. The buttons below don't depend on the slide, so nobody has to see
 * them all before going on.
 */
import styled from '@emotion/styled';
import { useNavigate } from 'react-router';
import { usePageTitle } from '../../../core/bridge/usePageTitle';
import { useTexts } from '../../../i18n/useTexts';
import { ClassicButton } from '../../../ui/buttons/ClassicButton';
import { StepDots } from '../../../ui/navigation/StepDots';
import { useHasPageBefore } from '../../../ui/navigation/useHasPageBefore';
import { useSlides } from '../../../ui/navigation/useSlides';
import { AuthText } from '../../person/shared/AuthText';
import { AuthPageContent } from '../layout/AuthPageContent';
import { AuthPageLayout } from '../layout/AuthPageLayout';
import { useLeaveLoginApp } from '../session/useLeaveLoginApp';
import { BenefitSlides } from './BenefitSlides';
import { useTavrinProfileBenefits } from './useTavrinProfileBenefits';

/** Says that the profile is created and what it is good for, and leads on to the product. */
export function OnboardingDonePage() {
  const { t } = useTexts(['onboard', 'global']);
  const benefits = useTavrinProfileBenefits();
  // The count has to be that of the same list that the strip and the dots get, or the index would
  // point to a slide that isn't there.
  const { index, show, stripProps } = useSlides(benefits.length, 6000);
  const leave = useLeaveLoginApp();
  const navigate = useNavigate();
  const hasPageBefore = useHasPageBefore();
  usePageTitle('');
  return (
    <AuthPageLayout asideType="small">
      <AuthPageContent>
        <AuthText as="h1">
          <b>{t('onboarding-done.that-is-it').toLocaleUpperCase()}</b>
        </AuthText>
        <AuthText as="p">{t('onboarding-done.you-are-now-created-your-tavrin-profile')}</AuthText>
        <BenefitSlides {...stripProps} benefits={benefits} />
        <StepDots steps={benefits.length} activeStep={index} onChange={show} />
        <Actions>
          {hasPageBefore() && <ClassicButton label={t('global:go-back')} onClick={() => navigate(-1)} />}
          <ClassicButton confirm label={t('onboarding-done.go-to-dashboard')} onClick={() => leave()} />
        </Actions>
      </AuthPageContent>
    </AuthPageLayout>
  );
}

/**
 * Wraps, so that two long labels stand below each other on a narrow screen instead of running out
 * of it.
 */
const Actions = styled.footer({ display: 'flex', flexWrap: 'wrap', justifyContent: 'center', gap: 12 });
