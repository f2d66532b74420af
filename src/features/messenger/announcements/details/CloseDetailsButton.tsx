import { useMessengerView, useSetMessengerView } from '../../shared/MessengerStateProvider';
import { PaneCloseButton } from '../../shared/PaneCloseButton';
import { MessengerView } from '../../state/chatState';

/** Leads back to the list. A screen of one announcement has none: there the app closes the screen. */
export function CloseDetailsButton() {
  const setView = useSetMessengerView();
  if (useMessengerView() !== MessengerView.Announcement) return null;
  return <PaneCloseButton close={() => setView(MessengerView.Empty)} />;
}
