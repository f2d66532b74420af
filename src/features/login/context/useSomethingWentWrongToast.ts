import { useTexts } from '../../../i18n/useTexts';
import { useSnackbarMessage } from '../../../ui/feedback/useSnackbarMessage';

/** For a failure of which nothing more is known, and that belongs to no field or page. */
export function useSomethingWentWrongToast() {
  const { t } = useTexts('auth');
  const showMessage = useSnackbarMessage();
  return () => showMessage('error', t('something-went-wrong'));
}
