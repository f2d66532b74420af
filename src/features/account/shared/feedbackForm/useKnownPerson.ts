import { useAppState, useHasSession, useTavrinProfile } from '../../../../core/session/AppContext';

/** Who has signed in, as far as we know. What we don't know is empty. */
export function useKnownPerson() {
  const hasSession = useHasSession();
  const { enterpriseData } = useAppState();
  const { firstName, lastName, email } = useTavrinProfile();
  if (!hasSession) return { name: '', email: '', companyName: '' };
  return {
    name: [firstName, lastName].filter(Boolean).join(' ').trim(),
    email: email || '',
    companyName: enterpriseData?.displayName || '',
  };
}
