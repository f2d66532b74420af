import { ErrorHandlingStrategy } from '../../../core/store/errorHandling';
import { useTexts } from '../../../i18n/useTexts';
import { useValidateCaptchaTokenMutation } from '../api/loginApi';
import { setupTavrinProfile, type TavrinProfileSetup } from '../api/profileSetupCalls';
import { useEnterpriseProfile, useSignInApi } from '../context/LoginStateContext';
import { useSetSession } from '../session/useSetSession';

/** What somebody has entered, or an identity provider has told. */
interface NewAccount
  extends Omit<TavrinProfileSetup, 'enterpriseName' | 'legalDocId' | 'reCaptchaSessionId'> {
  captchaToken?: string;
  /** Of a captcha that is validated already. */
  reCaptchaSessionId?: string;
}

/** Creates a personal profile with the chosen enterprise, and signs its owner in. */
export function useSetupTavrinProfile() {
  const { t } = useTexts('auth');
  const enterpriseName = useEnterpriseProfile()?.name;
  const api = useSignInApi();
  const setSession = useSetSession();
  const [validateCaptchaToken] = useValidateCaptchaTokenMutation();

  const validate = (captchaToken: string) =>
    validateCaptchaToken({
      body: { captchaToken },
      errorHandlingStrategy: ErrorHandlingStrategy.Toast,
      errorMessage: t('could-not-verify-captcha'),
    }).unwrap();

  return async ({ captchaToken, ...account }: NewAccount, legalDocId: string) => {
    const reCaptchaSessionId =
      account.reCaptchaSessionId || (captchaToken ? await validate(captchaToken) : '');
    const record = await setupTavrinProfile(api, {
      ...account,
      enterpriseName,
      legalDocId,
      reCaptchaSessionId,
    });
    if (record.sessionId) setSession(record.sessionId);
    return record;
  };
}
