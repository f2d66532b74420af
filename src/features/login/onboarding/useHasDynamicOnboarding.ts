import { useCurrentEnterpriseEmployment } from './useCurrentEnterpriseEmployment';

/** Whether the current enterprise leads its workers through parts of the product, done with or not. */
export const useHasDynamicOnboarding = () =>
  Boolean(useCurrentEnterpriseEmployment()?.dynamicOnboardingList?.length);
