import { useEffect, useEffectEvent } from 'react';
import { useAppState, useHasSession, useTavrinProfile } from '../../../../core/session/AppContext';
import { useCreateOrUpdateUserMutation } from '../../api/feedbackFormApi';

/** Tells the support desk, once, who has signed in. Nothing waits for it. */
export function useTellWhoAsks() {
  const hasSession = useHasSession();
  const { enterpriseData } = useAppState();
  const { email = '', firstName = '', lastName = '' } = useTavrinProfile();
  const [createOrUpdateUser] = useCreateOrUpdateUserMutation({ fixedCacheKey: 'zendesk-user-profile' });
  const tell = useEffectEvent(() => {
    const name = `${firstName} ${lastName}`.trim();
    createOrUpdateUser({ email, name, enterpriseDisplayName: enterpriseData?.displayName ?? '' });
  });
  const isKnown = hasSession && Boolean(email);
  useEffect(() => {
    if (isKnown) tell();
  }, [isKnown]);
}
