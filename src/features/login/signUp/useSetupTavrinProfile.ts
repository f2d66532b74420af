import { useRef } from 'react';
import { useTexts } from '../../../i18n/useTexts';
import { useSnackbarMessage } from '../../../ui/feedback/useSnackbarMessage';
import { validateCaptcha } from '../../person/api/validateCaptcha';
import { useSignInApi } from '../../person/shared/signInApi';
import { setupTavrinProfile, type TavrinProfileSetup } from '../api/profileSetupCalls';
import { useEnterpriseProfile } from '../context/LoginStateContext';
import { useVisit } from '../context/VisitContext';
import { useSetSession } from '../session/useSetSession';

/** What somebody has entered, or an identity provider has told. */
interface NewAccount
  extends Omit<TavrinProfileSetup, 'enterpriseName' | 'legalDocId' | 'reCaptchaSessionId'> {
  captchaToken?: string;
}

/** Creates a personal profile with the chosen enterprise, and signs its owner in. */
export function useSetupTavrinProfile() {
  const { t } = useTexts('onboard');
  const showMessage = useSnackbarMessage();
  const enterpriseName = useEnterpriseProfile()?.name;
  const api = useSignInApi();
  const setSession = useSetSession();
  const { makeFinal } = useVisit();
  // A token serves once: whoever tries again after a lost connection goes on with what it was traded for.
  const reCaptchaSessionId = useRef('');

  return async ({ captchaToken, ...account }: NewAccount, legalDocId: string) => {
    reCaptchaSessionId.current ||= await validateCaptcha(api, { captchaToken });
    const record = await setupTavrinProfile(api, {
      ...account,
      enterpriseName,
      legalDocId,
      reCaptchaSessionId: reCaptchaSessionId.current,
    });
    makeFinal();
    if (record.sessionId) setSession(record.sessionId);
    // The next page is then the sign-in form, which doesn't speak of the new profile.
    else showMessage('success', t('you-have-successfully-created-profile'));
    return record;
  };
}
