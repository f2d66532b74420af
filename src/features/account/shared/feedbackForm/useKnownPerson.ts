import { useAppState, useHasSession, useTavrinProfile } from '../../../../core/session/AppContext';
import { formatName } from '../../../../ui/people/formatName';

/** Who has signed in, as far as we know. What we don't know is empty. */
export function useKnownPerson() {
  const hasSession = useHasSession();
  const { enterpriseData } = useAppState();
  const profile = useTavrinProfile();
  if (!hasSession) return { name: '', email: '', companyName: '' };
  return {
    name: formatName(profile),
    email: profile.email || '',
    companyName: enterpriseData?.displayName || '',
  };
}
