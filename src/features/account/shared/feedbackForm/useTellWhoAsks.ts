import { useEffect, useEffectEvent } from 'react';
import { useCreateOrUpdateUserMutation } from '../../api/feedbackFormApi';
import { useKnownPerson } from './useKnownPerson';

/** Tells the support desk, once, who has signed in. Nothing waits for it. */
export function useTellWhoAsks() {
  const { name, email, companyName } = useKnownPerson();
  const [createOrUpdateUser] = useCreateOrUpdateUserMutation({ fixedCacheKey: 'zendesk-user-profile' });
  const tell = useEffectEvent(() => {
    createOrUpdateUser({ email, name, enterpriseDisplayName: companyName });
  });
  const isKnown = Boolean(email);
  useEffect(() => {
    if (isKnown) tell();
  }, [isKnown]);
}
