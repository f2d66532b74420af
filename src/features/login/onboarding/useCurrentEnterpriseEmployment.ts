import { useAppState } from '../../../core/session/AppContext';

/** The person's job at the enterprise that the screen is about. */
export function useCurrentEnterpriseEmployment() {
  const { employments, enterpriseId } = useAppState();
  return employments?.find((employment) => employment.enterpriseId === enterpriseId);
}
