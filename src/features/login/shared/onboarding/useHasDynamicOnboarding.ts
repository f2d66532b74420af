import { useAppState } from '../../../../core/session/AppContext';

/** Whether the current enterprise leads its workers through parts of the product, done with or not. */
export function useHasDynamicOnboarding() {
  const { employments, enterpriseId } = useAppState();
  const employment = employments?.find((candidate) => candidate.enterpriseId === enterpriseId);
  return Boolean(employment?.dynamicOnboardingList?.length);
}
