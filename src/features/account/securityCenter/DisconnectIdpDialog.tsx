/*
 * Asks for consent, unlinks the social login and then tells the host to log out. The dialog is
 * there as long as the slice holds a type to disconnect, and the slice's loading flag makes the
 * whole page show its loader meanwhile.
 */
import { dispatchIntegrationEvent } from '../../../core/bridge/bridge';
import { INTEGRATION_EVENTS } from '../../../core/bridge/integrationEvents';
import { useIntegrationEvent } from '../../../core/bridge/useIntegrationEvent';
import { IdpType } from '../../../core/vocabulary/IdpType';
import { useTexts } from '../../../i18n/useTexts';
import { ConfirmDialog } from '../../../ui/dialogs/ConfirmDialog';
import { useAttempt } from '../../../ui/feedback/useAttempt';
import { useSnackbarMessage } from '../../../ui/feedback/useSnackbarMessage';
import { type ActiveSocialLogin, useUnlinkSocialLoginMutation } from '../api/securityCenterApi';
import { useSecurityCenterActions } from '../state/securityCenterSlice';

/** Asks before Google or Apple are cut off, after which the host signs the person out. */
export function DisconnectIdpDialog({ idpType }: Pick<ActiveSocialLogin, 'idpType'>) {
  const { t } = useTexts('auth');
  const { setIdpToDisconnect, setIsLoading } = useSecurityCenterActions();
  const [unlinkSocialLogin] = useUnlinkSocialLoginMutation();
  const showMessage = useSnackbarMessage();
  // Whatever isn't Google gets the texts for Apple.
  const isGoogle = idpType === IdpType.Google;
  // Clearing the type takes the dialog off the page, for Cancel, for the host's back event and
  // before the call starts.
  const cancel = () => setIdpToDisconnect(undefined);
  useIntegrationEvent(INTEGRATION_EVENTS.global.back, cancel);

  const disconnect = useAttempt(async () => {
    cancel();
    setIsLoading(true);
    try {
      // Without unwrap a refused mutation would resolve with an error inside, and the logout below
      // would follow a failure.
      await unlinkSocialLogin().unwrap();
      // The loading flag stays set after a success, so the sections don't come back while the host
      // signs the person out.
      dispatchIntegrationEvent(INTEGRATION_EVENTS.global.logout);
    } catch {
      // After a failure nobody is signed out, so the page has to be let in again.
      setIsLoading(false);
      showMessage('error');
    }
  });
  return (
    <ConfirmDialog
      isOpen
      title={isGoogle ? t('disconnect-google-account') : t('disconnect-apple-account')}
      description={
        <>
          {isGoogle
            ? t('this-will-disconnect-your-google-account-from-tavrin')
            : t('this-will-disconnect-your-apple-account-from-tavrin')}
          <br />
          <br />
          {t('after-disconnecting-you-will-be-logged-out-from-tavrin')}
        </>
      }
      approveText={t('disconnect')}
      approveButtonStyle="error"
      onApprove={disconnect}
      onCancel={cancel}
    />
  );
}
