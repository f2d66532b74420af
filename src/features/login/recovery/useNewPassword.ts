import { useEffect, useEffectEvent, useRef } from 'react';
import { isRefusal } from '../../../core/rest/createApiClient';
import { useTexts } from '../../../i18n/useTexts';
import { useSnackbarMessage } from '../../../ui/feedback/useSnackbarMessage';
import { useVisit } from '../context/VisitContext';

/**
 * A new password on its way to the server. Whoever goes back before an answer has come, or after it got lost, would try
 * the old one: they hear that the new one counts, or may.
 */
export function useNewPassword() {
  const { t } = useTexts('auth');
  const { isOver } = useVisit();
  const showMessage = useSnackbarMessage();
  const unsettled = useRef<string>(undefined);

  const sayItMayCount = () => showMessage('info', t('your-password-may-have-been-changed'));
  const leave = useEffectEvent(() => {
    if (unsettled.current) sayItMayCount();
  });
  useEffect(() => () => leave(), []);

  /** Fails as the call does. */
  async function send(newPassword: string, call: Promise<unknown>) {
    try {
      await call;
      settle();
    } catch (error) {
      if (!isRefusal(error)) {
        unsettled.current = newPassword;
        if (isOver()) sayItMayCount();
      }
      throw error;
    }
  }

  function settle() {
    unsettled.current = undefined;
    if (isOver()) showMessage('success', t('your-password-has-been-changed'));
  }

  return {
    send,
    /** The server has this password, as its refusal of another try has shown. */
    settle,
    /** Whether the server may have this password already. It then refuses what was right a moment ago. */
    isUnsettled: (newPassword: string) => unsettled.current === newPassword,
  };
}
