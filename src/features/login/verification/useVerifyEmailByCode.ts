import { useState } from 'react';
import { useNavigate } from 'react-router';
import type { ApiErrorBody } from '../../../core/rest/apiRecords';
import { isRefusal } from '../../../core/rest/createApiClient';
import { useTavrinProfile } from '../../../core/session/AppContext';
import { appKeyValueStore, appKeyValueStore2 } from '../../../core/storage/keyValueStores';
import { StorageKey } from '../../../core/vocabulary/StorageKey';
import { useTexts } from '../../../i18n/useTexts';
import { useSnackbarMessage } from '../../../ui/feedback/useSnackbarMessage';
import { useRouteState } from '../../../ui/navigation/useRouteState';
import { verifyEmailByKey } from '../../person/api/emailVerificationCalls';
import { useSignInApi } from '../../person/shared/signInApi';
import { LoginRoutes } from '../context/LoginRoutes';
import { useOnceWhen } from '../session/useOnceWhen';
import { clearVerificationCode, readVerificationLink } from './readVerificationLink';

type Outcome = 'verified' | 'expired' | 'noAnswer' | 'unknown';

/**
 * Confirms the address with the code of the link that has opened the page. Without a code nothing is asked: then only
 * the profile, or the page that has just set it up, can tell that all is well.
 */
export function useVerifyEmailByCode(onVerified: (link: ReturnType<typeof readVerificationLink>) => void) {
  const { t } = useTexts('onboard');
  const [link] = useState(() => readVerificationLink());
  const [settled, setOutcome] = useState<Outcome>();
  /** Why no answer to the code has come. */
  const [failure, setFailure] = useState<{ error: unknown }>();
  const { isProfileReady } = useRouteState<{ isProfileReady: boolean }>();
  const isVerified = useTavrinProfile().emailVerificationStatus === 'EmailVerified';
  const known = isProfileReady || isVerified ? 'verified' : 'unknown';
  const [hasJoinedEmployer, setHasJoinedEmployer] = useState(false);
  const api = useSignInApi();
  const navigate = useNavigate();
  const showMessage = useSnackbarMessage();

  async function verify() {
    try {
      const answer = await verifyEmailByKey(api, link.code ?? '', link.enterpriseName);
      clearVerificationCode();
      appKeyValueStore.remove(StorageKey.CreateAccountData);
      setHasJoinedEmployer(Boolean(answer?.engagementAdded));
      setOutcome('verified');
      onVerified(link);
    } catch (error) {
      // The code stays in the page's address: until the server has answered, a reload has to ask again.
      if (!isRefusal(error)) {
        setFailure({ error });
        return setOutcome('noAnswer');
      }
      clearVerificationCode();
      if ((error as Partial<ApiErrorBody>).errorString === 'EmailVerificationTimeExpired') {
        return setOutcome('expired');
      }
      // A key serves once: it may have done so when the answer got lost.
      if (failure) return setOutcome('unknown');
      showMessage('error', t('verification-failed'));
      navigate(LoginRoutes.Login, { replace: true });
    }
  }
  useOnceWhen(true, () => {
    for (const store of [appKeyValueStore, appKeyValueStore2]) store.remove(StorageKey.SelectedEnterprise);
    if (link.code) verify();
  });
  return { link, outcome: settled ?? (link.code ? undefined : known), hasJoinedEmployer, verify, failure };
}
