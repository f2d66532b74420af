/*
 * Congratulates the worker and ends the onboarding. Depending on `hasOffer` it shows either one
 * button to the dashboard or the choice with instant pay. Each way out runs through `leave`, which
 * starts the closing calls, tells the host where to go and blocks further taps until the calls
 * have settled.
 */
import styled from '@emotion/styled';
import { useState } from 'react';
import { INTEGRATION_EVENTS } from '../../../core/bridge/integrationEvents';
import { usePageTitle } from '../../../core/bridge/usePageTitle';
import { useIsConsole } from '../../../core/session/AppContext';
import { useTexts } from '../../../i18n/useTexts';
import { ClassicBigButton } from '../../../ui/buttons/ClassicBigButton';
import { AuthText } from '../../person/shared/AuthText';
import { AuthPageContent } from '../layout/AuthPageContent';
import { AuthPageLayout } from '../layout/AuthPageLayout';
import { BottomBar } from '../layout/BottomBar';
import { useTellHost } from '../session/useTellHost';
import { InstantPayOffer } from './InstantPayOffer';
import { OnboardingConfetti } from './OnboardingConfetti';
import { useFinishOnboarding } from './useFinishOnboarding';

interface OnboardingSuccessPageProps {
  /** The enterprise offers instant pay to new workers. The console leads to it elsewhere. */
  isQellOnboardingEnabled?: boolean;
}

/** The worker has been through everything. */
export function OnboardingSuccessPage({ isQellOnboardingEnabled }: OnboardingSuccessPageProps) {
  const { t } = useTexts('onboard');
  // The hook has to stand first. Behind the `&&` it would be skipped whenever the flag is off, and
  // React needs it on each render. A missing flag counts as no offer.
  const hasOffer = !useIsConsole() && isQellOnboardingEnabled;
  const finishOnboarding = useFinishOnboarding();
  const [isLeaving, setIsLeaving] = useState(false);
  const tellHost = useTellHost();
  usePageTitle('');

  /** Sends the calls before it tells the app, which takes the page away at once. A second tap would send them again. */
  async function leave(tellApp: () => void) {
    // Stays set until the calls have settled, so further taps in that time do nothing.
    if (isLeaving) return;
    setIsLeaving(true);
    // Started but not awaited, so that the app is told without delay. The `catch` turns a failure
    // into a normal end: the worker still gets on, and the line that resets `isLeaving` is still
    // reached.
    const isFinished = finishOnboarding().catch(() => {});
    tellApp();
    await isFinished;
    // If the page is still there, the buttons work again.
    setIsLeaving(false);
  }
  // Both ways out finish the onboarding in the same manner and differ only in the event for the
  // host.
  const goToDashboard = () => leave(() => tellHost(INTEGRATION_EVENTS.login.unmount, undefined));
  const signUp = () => leave(() => tellHost(INTEGRATION_EVENTS.rereruzIda.goToRereruzIda));
  return (
    <AuthPageLayout>
      <AuthPageContent id="tavrin-onboard-success-page">
        <OnboardingConfetti />
        <Words>
          <AuthText as="h1" style={{ fontSize: '1.375rem' }}>
            {hasOffer
              ? t('onboarding-done.congratulations-tavrin-onboarding')
              : t('onboarding-done.congratulations')}
          </AuthText>
          <AuthText as="p">
            {hasOffer
              ? t('onboarding-done.can-adjust-your-preferences')
              : t('onboarding-done.completed-the-onboarding-steps')}
          </AuthText>
        </Words>
        <BottomBar>
          {hasOffer ? (
            <InstantPayOffer signUp={signUp} goToDashboard={goToDashboard} />
          ) : (
            <ClassicBigButton purple autoFocus data-testid="continue" onClick={goToDashboard}>
              {t('onboarding-done.go-to-dashboard')}
            </ClassicBigButton>
          )}
        </BottomBar>
      </AuthPageContent>
    </AuthPageLayout>
  );
}

/** Stands before the confetti. */
const Words = styled.div({ position: 'relative', display: 'grid', gap: 16, marginBlock: 'auto' });
