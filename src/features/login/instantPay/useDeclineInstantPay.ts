/*
 * Gives a page the action for declining instant pay, along with the state of the marking that it
 * may start. The console, if features are listed, marks instant pay at once and moves on to the
 * feature page. In other cases the worker is asked first, and a no ends it there.
 */
import { useNavigate } from 'react-router';
import { useIsConsole } from '../../../core/session/AppContext';
import { DynamicOnboardingFeature } from '../api/onboardingCalls';
import { LoginRoutes } from '../context/LoginRoutes';
import { useCurrentEnterpriseEmployment } from '../onboarding/useCurrentEnterpriseEmployment';
import { useMarkFeatureDone } from '../onboarding/useMarkFeatureDone';
import { useLeaveLoginApp } from '../session/useLeaveLoginApp';
import { useAskToExit } from './useAskToExit';

const { RereruzIda } = DynamicOnboardingFeature;

/** The worker doesn't want instant pay, or not yet: on to the next feature, or back to the app. */
export function useDeclineInstantPay() {
  const isConsole = useIsConsole();
  // Without an employment or its list this is empty, so even the console takes the path with the
  // question.
  const features = useCurrentEnterpriseEmployment()?.dynamicOnboardingList ?? [];
  const { isMarking, markDone } = useMarkFeatureDone();
  const askToExit = useAskToExit();
  const leave = useLeaveLoginApp();
  const navigate = useNavigate();

  async function decline() {
    if (isConsole && features.length) {
      return markDone(RereruzIda, () => navigate(LoginRoutes.FeatureEnablement));
    }
    if (!(await askToExit())) return;
    const isOpen = features.some((item) => item.name === RereruzIda && item.requiresOnboarding);
    // Leaving is passed as a callback, so that it waits for the marking.
    if (isOpen) await markDone(RereruzIda, () => leave());
    else leave();
  }
  return { isDeclining: isMarking, decline };
}
