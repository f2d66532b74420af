import { useState } from 'react';
import { useNavigate } from 'react-router';
import type { ApiErrorBody } from '../../../core/rest/apiRecords';
import { isNoConnection } from '../../../core/rest/createApiClient';
import { appKeyValueStore, appKeyValueStore2 } from '../../../core/storage/keyValueStores';
import { StorageKey } from '../../../core/vocabulary/StorageKey';
import { useTexts } from '../../../i18n/useTexts';
import { useSnackbarMessage } from '../../../ui/feedback/useSnackbarMessage';
import { verifyEmailByKey } from '../api/emailVerificationCalls';
import { LoginRoutes } from '../context/LoginRoutes';
import { useSignInApi } from '../context/LoginStateContext';
import { useOnceWhen } from '../session/useOnceWhen';
import { clearVerificationCode, readVerificationLink } from './readVerificationLink';

type Outcome = 'verified' | 'expired' | 'noConnection';

/** Confirms the address with the code of the link that has opened the page. Without a code there is nothing to do. */
export function useVerifyEmailByCode(onVerified: (link: ReturnType<typeof readVerificationLink>) => void) {
  const { t } = useTexts('onboard');
  const [link] = useState(() => readVerificationLink());
  const [outcome, setOutcome] = useState<Outcome | undefined>(link.code ? undefined : 'verified');
  const [hasJoinedEmployer, setHasJoinedEmployer] = useState(false);
  const api = useSignInApi();
  const navigate = useNavigate();
  const showMessage = useSnackbarMessage();

  async function verify() {
    try {
      const answer = await verifyEmailByKey(api, link.code ?? '', link.enterpriseName);
      appKeyValueStore.remove(StorageKey.CreateAccountData);
      setHasJoinedEmployer(Boolean(answer?.engagementAdded));
      setOutcome('verified');
      onVerified(link);
    } catch (error) {
      if (isNoConnection(error)) return setOutcome('noConnection');
      if ((error as Partial<ApiErrorBody>).errorString === 'EmailVerificationTimeExpired') {
        return setOutcome('expired');
      }
      showMessage('error', t('verification-failed'));
      navigate(LoginRoutes.Login, { replace: true });
    }
  }
  useOnceWhen(true, () => {
    for (const store of [appKeyValueStore, appKeyValueStore2]) store.remove(StorageKey.SelectedEnterprise);
    clearVerificationCode();
    if (link.code) verify();
  });
  return { link, outcome, hasJoinedEmployer, verify };
}
