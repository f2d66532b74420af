import { useRef, useState } from 'react';
import { useFormContext } from 'react-hook-form';
import { dispatchIntegrationEvent } from '../../../core/bridge/bridge';
import { INTEGRATION_EVENTS } from '../../../core/bridge/integrationEvents';
import { useIntegrationEvent } from '../../../core/bridge/useIntegrationEvent';
import { useOneAtATime } from '../../../core/platform/useOneAtATime';
import type { ApiErrorBody } from '../../../core/rest/apiRecords';
import { useAppContext } from '../../../core/session/AppContext';
import type { TavrinProfile } from '../../../core/session/sessionRecords';
import { useTexts } from '../../../i18n/useTexts';
import { useSnackbarMessage } from '../../../ui/feedback/useSnackbarMessage';
import { trimStringFields } from '../../../ui/forms/trimStringFields';
import { updateTavrinProfile } from '../../person/api/profileCalls';
import { validateCaptcha } from '../../person/api/validateCaptcha';
import { useCaptchaInfo } from '../../person/shared/captcha/useCaptchaInfo';
import { buildProfileChange } from './buildProfileChange';
import { useEmailLinkDialog } from './EmailLinkDialog';
import {
  findChangedFields,
  type ProfileFieldName,
  type ProfileFields,
  showStoredProfile,
} from './profileFields';

/** A second tap on the host's button within this time asks for no second captcha. */
const DOUBLE_TAP_MS = 1000;

interface AnsweredChange {
  answer: TavrinProfile;
  typed: ProfileFields;
  changedNames: ProfileFieldName[];
}

/** Saves the form around it, with the proof that the server asks for: a captcha, or a code that it has sent. */
export function useSaveProfile() {
  const { t } = useTexts(['onboard', 'profile']);
  const form = useFormContext<ProfileFields>();
  const { quietApi, getAppState, updateProfile } = useAppContext();
  const showMessage = useSnackbarMessage();
  const openEmailLinkDialog = useEmailLinkDialog();
  const { isWanted: isCaptchaWanted } = useCaptchaInfo();
  const [waiting, setWaiting] = useState<AnsweredChange>();

  const askedAt = useRef(Number.NEGATIVE_INFINITY);
  /** Without it, a second or late answer of the host would save what somebody is still typing. */
  const awaitsCaptcha = useRef(false);
  useIntegrationEvent(INTEGRATION_EVENTS.login.captchaFailure, () => {
    awaitsCaptcha.current = false;
  });

  function askForCaptcha() {
    const now = performance.now();
    if (now - askedAt.current < DOUBLE_TAP_MS) return;
    askedAt.current = now;
    awaitsCaptcha.current = true;
    dispatchIntegrationEvent(INTEGRATION_EVENTS.login.showCaptcha);
  }

  /** Where a captcha is needed, the first call only asks the host for it. */
  const save = useOneAtATime(async (captchaTokenValue?: string) => {
    if (isCaptchaWanted && !captchaTokenValue) return askForCaptcha();
    if (captchaTokenValue && !awaitsCaptcha.current) return;
    // The captcha has been solved. A save right after this one is no double tap, and needs another captcha.
    askedAt.current = Number.NEGATIVE_INFINITY;
    try {
      const proof = captchaTokenValue ? await proveHuman(captchaTokenValue) : {};
      const typed = form.getValues();
      const fields = trimStringFields(typed, ['firstName', 'lastName', 'email']);
      const changedNames = findChangedFields(fields, form.formState.defaultValues ?? {});
      const known = getAppState().profile?.tavrinProfileApi ?? {};
      const answer = await updateTavrinProfile(quietApi, known, (latest) => ({
        ...buildProfileChange(latest, fields, changedNames),
        ...proof,
      }));
      awaitsCaptcha.current = false;
      if (answer.isOtpSent) setWaiting({ answer, typed, changedNames });
      else showSaved({ answer, typed, changedNames });
    } catch (error) {
      if ((error as Partial<ApiErrorBody>).isEmailInUse) showEmailInUse();
      else showMessage('error');
    }
  });

  /** Rejects when the captcha is refused. The person can save again, with another one. */
  const proveHuman = async (captchaTokenValue: string) => ({
    captchaTokenValue,
    reCaptchaSessionId: await validateCaptcha(quietApi, { captchaToken: captchaTokenValue }),
  });

  const showEmailInUse = () =>
    form.setError(
      'email',
      { type: 'taken', message: t('account-creation.incorrect-email') },
      { shouldFocus: true },
    );

  function showSaved({ answer, typed, changedNames }: AnsweredChange) {
    const isLinkSent = changedNames.includes('email') && Boolean(answer.newEmail);
    if (isLinkSent) openEmailLinkDialog(answer.newEmail);
    if (!isLinkSent || changedNames.length > 1) {
      showMessage('success', t('profile:profileManagement.your-profile-has-been-saved'));
    }
    showStoredProfile(form, answer, typed);
    updateProfile({ ...answer, tavrinProfileApi: answer });
    dispatchIntegrationEvent(INTEGRATION_EVENTS.mobileProfileManagement.saved, answer);
  }

  return {
    save,
    /** The profile whose change waits for a code. */
    profileToBeUpdated: waiting?.answer,
    /** Drops the change that waits for a code. What has been typed stays in the form. */
    forgetChange: () => setWaiting(undefined),
    confirmChange(record?: TavrinProfile | null) {
      if (!waiting) return;
      setWaiting(undefined);
      showSaved({ ...waiting, answer: { ...(record ?? waiting.answer), isOtpSent: false } });
    },
  };
}
