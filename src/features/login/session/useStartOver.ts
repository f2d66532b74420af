import { useNavigate } from 'react-router';
import { useTexts } from '../../../i18n/useTexts';
import { useSnackbarMessage } from '../../../ui/feedback/useSnackbarMessage';

/**
 * Leads back to the form from a sign-in that waits for a code or a new password, once the server has forgotten it: nothing
 * that people enter would complete it.
 */
export function useStartOver() {
  const { t } = useTexts('global');
  const showMessage = useSnackbarMessage();
  const navigate = useNavigate();
  return () => {
    showMessage('error', t('session-ended'));
    navigate(-1);
  };
}
