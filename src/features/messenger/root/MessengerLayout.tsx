/*
 * Puts the conversation list and the open details together and decides when somebody may leave
 * what they are writing. `closeDetails` clears the view and the conversation URL held in the
 * shared messenger state. Closing a form or going back passes through `leave`, which runs the step
 * at once or parks it in `next` while a dialog asks. Once approved, the form is unmounted first
 * and then the parked step runs. A click outside the panes dispatches the same close event that
 * this component listens to in order to start anew.
 */
import styled from '@emotion/styled';
import { type MouseEvent, useCallback, useState } from 'react';
import { flushSync } from 'react-dom';
import { dispatchIntegrationEvent } from '../../../core/bridge/bridge';
import { INTEGRATION_EVENTS } from '../../../core/bridge/integrationEvents';
import { useIntegrationEvent } from '../../../core/bridge/useIntegrationEvent';
import { useIsConsole } from '../../../core/session/AppContext';
import { useTexts } from '../../../i18n/useTexts';
import { closeTopLayer } from '../../../ui/dialogs/closeTopLayer';
import { hasInputToLose } from '../../../ui/forms/useUnmountAnswer';
import { OnDemand } from '../../../ui/OnDemand';
import { useSetCurrentConversationUrl } from '../shared/conversationSelection';
import { LeavingContext } from '../shared/leaving';
import { useMessengerView, useSetMessengerView } from '../shared/MessengerStateProvider';
import { MessengerView } from '../state/chatState';
import { MessengerChannelList } from './MessengerChannelList';
import { MessengerDetails } from './MessengerDetails';
import { useMessengerTabs } from './useMessengerTabs';
import { useUnreadMessages } from './useUnreadMessages';

/**
 * In these views a click outside asks even if nothing has been entered yet, as `closeFromOutside`
 * skips the check in `leave`.
 */
const CREATING = [MessengerView.AnnouncementCreating, MessengerView.ConversationCreating];

/** On the phone the list or what is open, on the console both side by side over the page. */
export function MessengerLayout({ userId }: { userId: string }) {
  const { t } = useTexts(['messenger', 'global']);
  const view = useMessengerView();
  const setView = useSetMessengerView();
  const setCurrentUrl = useSetCurrentConversationUrl();
  // Only whether anything waits is handed on, so a count that goes from 3 to 4 leaves the tabs as
  // they are.
  const { tabs, resetTab } = useMessengerTabs(useUnreadMessages() > 0);
  /** What to do once somebody has agreed to lose what they have written. */
  const [next, setNext] = useState<() => void>();

  // Both have to go together: with the URL left in place, the conversation would still count as
  // the current one. The changed URL also makes `useUnreadMessages` count again.
  const closeDetails = useCallback(() => {
    setView(MessengerView.Empty);
    setCurrentUrl(null);
  }, [setView, setCurrentUrl]);
  // Drops a pending question too, or it would still stand there with a step that belongs to the
  // closed session.
  const startAnew = useCallback(() => {
    setNext(undefined);
    resetTab();
    closeDetails();
  }, [resetTab, closeDetails]);
  useIntegrationEvent(INTEGRATION_EVENTS.chat.onClose, startAnew);

  const isConsole = useIsConsole();
  // `setNext` would call a bare function as an updater, so the step is wrapped in another one to
  // be stored and not run. Without dependencies `leave` stays the same function, and the context
  // value doesn't redraw its readers.
  const leave = useCallback((goOn: () => void) => {
    if (hasInputToLose()) setNext(() => goOn);
    else goOn();
  }, []);
  // One step back closes one thing: if `closeTopLayer` reports that it closed a layer, the details
  // stay open. On the console the event does nothing.
  const goBack = useCallback(() => {
    if (!isConsole && !closeTopLayer()) leave(closeDetails);
  }, [isConsole, leave, closeDetails]);
  useIntegrationEvent(INTEGRATION_EVENTS.global.back, goBack);

  function closeFromOutside({ target, currentTarget }: MouseEvent) {
    // Clicks bubble up from the panes, and these must not close anything. A click on the frame
    // counts once: its own handler takes it, and at the backdrop the target is still the frame.
    if (target !== currentTarget) return;
    const close = () => dispatchIntegrationEvent(INTEGRATION_EVENTS.chat.onClose);
    if (CREATING.includes(view)) setNext(() => close);
    else leave(close);
  }

  const list = <MessengerChannelList tabs={tabs} />;
  const details = <MessengerDetails userId={userId} />;
  const question = next && (
    <OnDemand load={loadConfirmDialog}>
      {({ ConfirmDialog }) => (
        <ConfirmDialog
          isOpen
          title={t('close-chat')}
          description={t('close-chat-description')}
          approveText={t('global:close')}
          onApprove={() => {
            setNext(undefined);
            // The form goes first, with all that was entered: the next one may be of the same kind, and would keep it.
            flushSync(() => setView(MessengerView.Empty));
            // This is still the step from the render that drew the dialog, so clearing the state
            // above doesn't take it away.
            next();
          }}
          onCancel={() => setNext(undefined)}
        />
      )}
    </OnDemand>
  );
  if (!isConsole) {
    // Both panes stay: whoever comes back finds the list as it was.
    return (
      <LeavingContext value={leave}>
        <Pane hidden={view !== MessengerView.Empty}>{list}</Pane>
        <Pane hidden={view === MessengerView.Empty}>{details}</Pane>
        {question}
      </LeavingContext>
    );
  }
  // The details come before the list because `Frame` hides whatever follows the first child on
  // narrow screens.
  return (
    <LeavingContext value={leave}>
      <Backdrop id="chat-backdrop" onClick={closeFromOutside}>
        <Frame onClick={closeFromOutside}>
          {details}
          {list}
        </Frame>
        {question}
      </Backdrop>
    </LeavingContext>
  );
}

/**
 * Kept outside the component, so that `OnDemand` gets the same loader at each render.
 */
const loadConfirmDialog = () => import('../../../ui/dialogs/ConfirmDialog');

const Pane = styled.div({ flex: 1, minHeight: 0, '&[hidden]': { display: 'none' } });

const Backdrop = styled.div({
  position: 'fixed',
  inset: 0,
  display: 'flex',
  justifyContent: 'center',
  alignItems: 'flex-end',
  background: 'rgba(0, 0, 0, 0.5)',
});

/** Where two panes are too narrow to read in, what is open takes the place of the list. */
const Frame = styled.div(({ theme }) => ({
  display: 'flex',
  justifyContent: 'flex-end',
  alignItems: 'flex-end',
  gap: 20,
  width: '94%',
  height: '90%',
  [`@media not all and ${theme.themeDevices.lg}`]: {
    '&& > *': { maxWidth: '100%', insetInlineStart: 0 },
    '&& > :not(:last-child)': { width: '100%', height: '100%' },
    '&& > * + *': { display: 'none' },
  },
}));
