import { useAppContext } from '../../../../core/session/AppContext';
import { postBasicOnboarding, postDynamicOnboarding } from '../../api/onboardingCalls';
import { useCurrentSessionEmployment } from './useCurrentSessionEmployment';

/** Tells the server that the worker is done with everything. Fails at the first call that does. */
export function useFinishOnboarding() {
  const { api } = useAppContext();
  const { requiresOnboarding, dynamicOnboardingList } = useCurrentSessionEmployment() ?? {};
  return async () => {
    if (requiresOnboarding) await postBasicOnboarding(api);
    const open = dynamicOnboardingList?.filter((item) => item.requiresOnboarding) ?? [];
    if (open.length > 0) {
      await postDynamicOnboarding(
        api,
        open.map(({ name }) => name),
      );
    }
  };
}
