import { useAppState } from '../../../core/session/AppContext';
import { useEnterpriseProfile } from '../context/LoginStateContext';
import { findEmployment } from './findEmployment';

/** The enterprise to add. The one that the person has signed in to is none: it works for them already. */
export function useNewEmployer() {
  const { employments } = useAppState();
  const enterpriseProfile = useEnterpriseProfile();
  return findEmployment(employments, enterpriseProfile?.name) ? undefined : enterpriseProfile;
}
