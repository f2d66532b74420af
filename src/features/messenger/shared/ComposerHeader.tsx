/*
 * Draws the bar above a form, with its title and a close button. The button hands the change of
 * view to `leave`, so inside `MessengerLayout` unsaved input brings up the question before the
 * form goes.
 */
import { MessengerView } from '../state/chatState';
import { useLeaving } from './leaving';
import { useSetMessengerView } from './MessengerStateProvider';
import { PaneCloseButton } from './PaneCloseButton';
import { ComposerHeaderBar, ComposerHeaderTitle } from './paneHeader';

/** Names a form, and leads back to the list. */
export function ComposerHeader({ title, closeButtonId }: { title: string; closeButtonId: string }) {
  const setView = useSetMessengerView();
  const leave = useLeaving();
  return (
    <ComposerHeaderBar>
      <ComposerHeaderTitle>{title}</ComposerHeaderTitle>
      <PaneCloseButton id={closeButtonId} close={() => leave(() => setView(MessengerView.Empty))} />
    </ComposerHeaderBar>
  );
}
