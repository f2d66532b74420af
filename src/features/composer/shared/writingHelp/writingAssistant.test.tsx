import type { ReactNode } from 'react';
import { Provider } from 'react-redux';
import { expect, test } from 'vitest';
import { renderHook } from 'vitest-browser-react';
import { startStandInApi } from '../../../../../dev/api/testApi';
import { AppContext, type AppContextValue } from '../../../../core/session/AppContext';
import { createStore } from '../../../../shell/store/createStore';
import {
  CopilotMessageAction,
  CopilotMessageLength,
  CopilotMessageTone,
} from '../../../content/shared/writingHelpVocabulary';
import { selectWritingSession } from '../../../content/state/writingSessionSlice';
import { useCreateCopilotSession } from './useCreateCopilotSession';
import { useSendCopilotMessage } from './useSendCopilotMessage';

function startAssistant() {
  const api = startStandInApi();
  const store = createStore({ sessionId: 'mine' });
  // There is a business here but no profile, which is why the session test expects an empty
  // `jobTitle` beside the location "Pier 4".
  const getAppState = () => ({ business: { businessId: 'pier', displayName: 'Pier 4' } });
  const wrapper = ({ children }: { children: ReactNode }) => (
    <AppContext value={{ getAppState } as unknown as AppContextValue}>
      <Provider store={store}>{children}</Provider>
    </AppContext>
  );
  return { api, store, wrapper };
}

test('a session tells who asks, and the store knows it', async () => {
  const { api, store, wrapper } = startAssistant();
  const { result } = await renderHook(useCreateCopilotSession, { wrapper });
  await result.current.createSession();
  expect(selectWritingSession(store.getState()).copilotId).toMatch(/^chat-/);
  expect(api.requests).toMatchObject([
    {
      headers: { copilottopic: 'Communications' },
      body: { context: { topic: 'Communications', location: 'Pier 4', jobTitle: '', requestLanguage: 'en' } },
    },
  ]);
});

// The second case has the API answer with status 500: no text, no finished stream, but loading
// must end all the same.
test.each([
  { conditions: [], answer: { copilotResponse: expect.anything(), isStreamDone: true, hasFailed: false } },
  { conditions: ['500' as const], answer: { streamResponseText: '', isStreamDone: false, hasFailed: true } },
])('the assistant improves a text, or stops trying: $answer', async ({ conditions, answer }) => {
  const { api, wrapper } = startAssistant();
  api.conditions = conditions;
  const { result } = await renderHook(useSendCopilotMessage, { wrapper });
  expect(result.current.isCopilotMessageLoading).toBe(false);
  result.current.sendCopilotMessage({
    copilotId: 'chat-1',
    action: CopilotMessageAction.Improve,
    copilotMessage: '<p>Oven broken</p>',
    postCategory: '',
    copilotMessageTone: CopilotMessageTone.Funny,
    copilotMessageLength: CopilotMessageLength.Short,
  });
  // Nothing awaits the sending. Loading is false before it too, so `isStreamDone` or `hasFailed`
  // has to tell the end from the start.
  await expect.poll(() => result.current).toMatchObject({ ...answer, isCopilotMessageLoading: false });
  const attributes = [
    ['action', 'Improve'],
    ['event', ''],
    ['tone', 'Funny'],
    ['length', 'Short'],
  ].map(([name, value]) => ({ name, value }));
  // The paragraph tags are gone from `content`, and the attributes must come in this order. A
  // single entry also proves that the failed request is not repeated.
  expect(api.requests).toMatchObject([{ body: { content: 'Oven broken', attributes } }]);
});
