import type { ReactNode } from 'react';
import { CommunicationModule } from '../../../core/messaging/consentLock';
import { useMessagingPreferences } from '../../../core/messaging/MessagingPreferencesContext';
import { useAppState } from '../../../core/session/AppContext';
import { useHasProductArea } from '../../../core/switches/useHasProductArea';
import { ProductArea } from '../../../core/vocabulary/ProductArea';
import { PageSection } from '../../../ui/layout/PageSection';
import { ChatProvider } from '../chat/ChatProvider';
import type { ChatCredentials } from '../chat/ChatService';
import { MessengerStateProvider, useMessengerTab } from '../shared/MessengerStateProvider';
import { ScreenFrame } from '../shared/ScreenFrame';
import { MessengerTab } from '../state/chatState';
import { MessengerLayout } from './MessengerLayout';

/** Chats and announcements. The host knows how the signed-in person gets into the chat service. */
export function Messenger(credentials: ChatCredentials) {
  return (
    <MessengerStateProvider>
      <ScreenFrame>
        <ConsentSection>
          <MessengerGate {...credentials} />
        </ConsentSection>
      </ScreenFrame>
    </MessengerStateProvider>
  );
}

/** Asks for the consent that the open tab needs. */
function ConsentSection({ children }: { children: ReactNode }) {
  const isChat = useMessengerTab() === MessengerTab.Messages;
  return (
    <PageSection
      transparent
      fullWidth
      consentModule={isChat ? CommunicationModule.Chat : CommunicationModule.Announcements}
    >
      {children}
    </PageSection>
  );
}

/** Connects to the chat service only where the enterprise has chat. */
function MessengerGate(credentials: ChatCredentials) {
  const { featureToggles, productAreas } = useAppState();
  const hasProductArea = useHasProductArea();
  const { isChatEnabled } = useMessagingPreferences();
  // Most apps name neither: the server's preferences then decide alone.
  const isLeftOpen = !featureToggles && !productAreas;
  const hasChat =
    isLeftOpen || featureToggles?.FrontlineComms || hasProductArea(ProductArea.FrontlineCommunications);
  return (
    <ChatProvider {...credentials} isEnabled={Boolean(hasChat) && isChatEnabled()}>
      <MessengerLayout userId={credentials.userId} />
    </ChatProvider>
  );
}
