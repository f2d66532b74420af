import { useNavigate } from 'react-router';
import { INTEGRATION_EVENTS } from '../../../core/bridge/integrationEvents';
import { useAppContext } from '../../../core/session/AppContext';
import { DynamicOnboardingFeature, postDynamicOnboarding } from '../api/onboardingCalls';
import { LoginRoutes } from '../context/LoginRoutes';
import { useHasDynamicOnboarding } from '../onboarding/useHasDynamicOnboarding';
import { useTellHost } from '../session/useTellHost';

/** On to the instant-pay partner: a page of ours in the console, the host's own on a phone. */
export function useFinishEnrolment() {
  const { isConsole, quietApi, loadMainData } = useAppContext();
  const hasDynamicOnboarding = useHasDynamicOnboarding();
  const navigate = useNavigate();
  const tellHost = useTellHost();

  async function noteFeature() {
    await postDynamicOnboarding(quietApi, [DynamicOnboardingFeature.RereruzIda]);
    await loadMainData(true);
  }
  return async () => {
    if (!isConsole) return tellHost(INTEGRATION_EVENTS.rereruzIda.goToWagestream);
    // The worker has enrolled, whether or not it could be noted.
    if (hasDynamicOnboarding) await noteFeature().catch(() => {});
    // The code has served: a step back would ask for it again.
    navigate(LoginRoutes.WagestreamIframe, { replace: true });
  };
}
