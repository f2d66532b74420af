import { useTexts } from '../../../../i18n/useTexts';
import { CloseIcon } from '../../../../ui/icons/CloseIcon';
import { useMessengerView, useSetMessengerView } from '../../shared/MessengerStateProvider';
import { MessengerHeaderButton } from '../../shared/paneHeader';
import { MessengerView } from '../../state/chatState';

/** Leads back to the list. A screen of one announcement has none: there the app closes the screen. */
export function CloseDetailsButton() {
  const { t } = useTexts('messenger');
  const setView = useSetMessengerView();
  if (useMessengerView() !== MessengerView.Announcement) return null;
  return (
    <MessengerHeaderButton type="button" aria-label={t('close')} onClick={() => setView(MessengerView.Empty)}>
      <CloseIcon />
    </MessengerHeaderButton>
  );
}
