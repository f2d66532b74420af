/*
 * Wraps the two requests about a signed-in device, removing it and logging it out, for components
 * to call. Both go through `report`, which runs the request and turns its outcome into a success
 * or error message. The loading flags come from the mutations, and for removal from the device
 * list too.
 */
import { useTavrinProfile } from '../../../core/session/AppContext';
import { useTexts } from '../../../i18n/useTexts';
import { useAttempt } from '../../../ui/feedback/useAttempt';
import { useSnackbarMessage } from '../../../ui/feedback/useSnackbarMessage';
import {
  type TrustedDevice,
  useLogoutFromDeviceMutation,
  useRemoveTrustedDeviceMutation,
} from '../api/securityCenterApi';
import { useTrustedDevices } from './useTrustedDevices';

/** What a person can do about a device. A message tells how it went. */
export function useDeviceActions() {
  const { t } = useTexts('securityCenter');
  const { tavrinProfileId = '' } = useTavrinProfile();
  // `isFetching` is true during any read of the list, the first one included, so
  // `isRemovingTrustedDevice` can be true before anything is removed.
  const { isFetching } = useTrustedDevices();
  const [remove, removal] = useRemoveTrustedDeviceMutation();
  const [logout, { isLoading: isLoggingOutFromDevice }] = useLogoutFromDeviceMutation();
  const showMessage = useSnackbarMessage();

  // Takes a function, so the request starts inside the attempt and not before it.
  const report = useAttempt((call: () => Promise<unknown>, doneText: string, failedText: string) =>
    call().then(
      () => showMessage('success', doneText),
      () => showMessage('error', failedText),
    ),
  );
  return {
    /** Stays true until the list of devices has been read again. */
    isRemovingTrustedDevice: removal.isLoading || isFetching,
    // `unwrap` makes a failed request reject. Without it the mutation's promise resolves with an
    // error object, and `report` would announce success.
    removeTrustedDevice: ({ deviceId }: TrustedDevice) =>
      report(
        () => remove({ tavrinProfileId, deviceId }).unwrap(),
        t('device-has-been-removed'),
        t('could-not-remove-device-please-try-again'),
      ),
    isLoggingOutFromDevice,
    logoutFromDevice: ({ sessionId, sourceSystem }: TrustedDevice) =>
      report(
        () => logout({ sessionId, sourceSystem }).unwrap(),
        t('logged-out-from-device'),
        t('could-not-log-out-from-device-please-try-again'),
      ),
  };
}
