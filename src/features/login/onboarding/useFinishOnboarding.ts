import { useAppContext } from '../../../core/session/AppContext';
import { useCurrentSessionEmployment } from '../../person/shared/useCurrentSessionEmployment';
import { postBasicOnboarding, postDynamicOnboarding } from '../api/onboardingCalls';

/** Tells the server that the worker is done with everything. Fails at the first call that does. */
export function useFinishOnboarding() {
  const { quietApi } = useAppContext();
  const { requiresOnboarding, dynamicOnboardingList } = useCurrentSessionEmployment() ?? {};
  return async () => {
    if (requiresOnboarding) await postBasicOnboarding(quietApi);
    const open = dynamicOnboardingList?.filter((item) => item.requiresOnboarding) ?? [];
    if (open.length > 0) {
      await postDynamicOnboarding(
        quietApi,
        open.map(({ name }) => name),
      );
    }
  };
}
