import { useState } from 'react';
import { INTEGRATION_EVENTS } from '../../../core/bridge/integrationEvents';
import { useCurrentProfile, useIsConsole } from '../../../core/session/AppContext';
import { useOpenDialog } from '../../../ui/dialogs/useOpenDialog';
import { useSnackbarMessage } from '../../../ui/feedback/useSnackbarMessage';
import { setNotificationConsent } from '../../person/api/notificationCalls';
import { useGetNotificationConsentDocument } from '../../person/shared/notifications/useNotificationConsent';
import { useNotificationsCenterState } from '../../person/shared/notifications/useNotificationsCenter';
import { useSignInApi } from '../../person/shared/signInApi';
import { useAcknowledgeLegalDocument } from '../../person/shared/useAcknowledgeLegalDocument';
import { useTellHost } from '../session/useTellHost';
import { useCurrentEnterpriseEmployment } from './useCurrentEnterpriseEmployment';
import { useFinishOnboarding } from './useFinishOnboarding';

const loadConsentDialog = async () =>
  (await import('../../person/shared/notifications/NotificationConsentDialog')).NotificationConsentDialog;
const loadSettingsDialog = async () =>
  (await import('../../person/shared/notifications/EnableNotificationsDialog')).EnableNotificationsDialog;

const { login, notificationsCenter } = INTEGRATION_EVENTS;

/** Asks the worker for consent to notifications, and ends the onboarding whatever the answer is. */
export function useConsentStep(showSuccess: () => void) {
  const { workerId = '', isNotificationCenterConsented } = useCurrentProfile() ?? {};
  const isConsole = useIsConsole();
  const api = useSignInApi();
  const { notificationsEnabled } = useNotificationsCenterState();
  const requiresOnboarding = useCurrentEnterpriseEmployment()?.requiresOnboarding;
  const getDocument = useGetNotificationConsentDocument();
  const acknowledge = useAcknowledgeLegalDocument();
  const finishOnboarding = useFinishOnboarding();
  const showMessage = useSnackbarMessage();
  const openDialog = useOpenDialog();
  const tellHost = useTellHost();
  const [isConsented, setIsConsented] = useState(isNotificationCenterConsented);
  const [isBusy, setIsBusy] = useState(false);

  const noteFailure = () => showMessage('error');

  /**
   * The app hears at once. The promise lasts until the calls are through, so that a second tap doesn't send them again.
   */
  function finish() {
    const isFinished = finishOnboarding().catch(() => {});
    tellHost(isConsole ? login.unmount : notificationsCenter.unmount, undefined);
    return isFinished;
  }

  async function answer(isAccepted: boolean) {
    await setNotificationConsent(api, workerId, isAccepted).catch(noteFailure);
    setIsConsented(isAccepted);
    if (isConsole && requiresOnboarding) showSuccess();
    else await finish();
  }

  /** Nobody agrees to what they couldn't read. Closed without an answer, the question is still open. */
  async function askForConsent() {
    const document = await getDocument(false);
    if (!document) return answer(true);
    const isAccepted = await openDialog(loadConsentDialog, { content: document.content });
    if (isAccepted === undefined) return;
    if (isAccepted && document.objectId) await acknowledge(document.objectId).catch(noteFailure);
    await answer(isAccepted);
  }

  function allow() {
    if (!isConsented) return askForConsent().catch(noteFailure);
    return isConsole || notificationsEnabled ? answer(true) : openDialog(loadSettingsDialog, {});
  }

  /** Keeps the buttons busy until a step is done. */
  const once = (step: () => unknown) => async () => {
    setIsBusy(true);
    await step();
    setIsBusy(false);
  };
  return {
    isBusy,
    allow: once(allow),
    decline: once(() => (requiresOnboarding ? answer(false) : finish())),
    /** For workers who have no notifications to choose from. */
    skip: once(isConsole ? showSuccess : finish),
  };
}
