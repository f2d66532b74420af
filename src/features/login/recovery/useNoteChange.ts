import { useTexts } from '../../../i18n/useTexts';
import { useSnackbarMessage } from '../../../ui/feedback/useSnackbarMessage';
import { useVisit } from '../context/VisitContext';

/** Tells whoever has gone back before the server answered that the new password counts: they would try the old one. */
export function useNoteChange() {
  const { t } = useTexts('auth');
  const { isOver } = useVisit();
  const showMessage = useSnackbarMessage();
  return () => {
    if (isOver()) showMessage('success', t('your-password-has-been-changed'));
  };
}
