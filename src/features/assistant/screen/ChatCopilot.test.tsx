/*
 * Opens the chat through bridge events, as a host would, and watches what appears and which
 * sessions are asked for. The first two tests answer `chatCopilot:onOpen` with an open event; the
 * console test sends its own open events until the chat reacts. They cover a repeated opening,
 * closing while the chat still loads, and a change of shift while it is open.
 */
import { useEffect, useRef } from 'react';
import { expect, onTestFinished, test, vi } from 'vitest';
import { renderInApp } from '../../../../dev/api/renderInApp';
import { rest } from '../../../../dev/api/rest';
import { dispatchIntegrationEvent, listenToEvents } from '../../../core/bridge/bridge';
import { CopilotTopic } from '../../../core/vocabulary/CopilotTopic';
import type { CopilotChatContext } from '../api/copilotRecords';
import { ChatCopilot } from './ChatCopilot';
import { useTopicField } from './copilotHooks';

const open = (shiftId?: string) =>
  dispatchIntegrationEvent('chatCopilot:open', {
    topic: CopilotTopic.ShiftEditAssistant,
    startOfWeek: '2025-01-06',
    endOfWeek: '2025-01-12',
    shiftId,
  });

/** A second tap that arrives just when the first one has its session. */
function SecondTap() {
  const hasSession = Boolean(useTopicField('chatId'));
  const hasTapped = useRef(false);
  useEffect(() => {
    // The ref outlasts a change of `hasSession`: if the session goes and comes back, no further
    // opening is sent from here.
    if (!hasSession || hasTapped.current) return;
    hasTapped.current = true;
    open();
  }, [hasSession]);
  return null;
}

test('a topic that is opened twice in a row opens', async () => {
  onTestFinished(listenToEvents({ 'chatCopilot:onOpen': () => open() }));
  const { screen } = await renderInApp(
    <>
      <ChatCopilot />
      <SecondTap />
    </>,
    'dana',
  );
  await expect.element(screen.getByRole('button', { name: 'Continue' })).toBeVisible();
});

test('a chat that is still loading can be closed', async () => {
  const close = vi.fn();
  onTestFinished(listenToEvents({ 'chatCopilot:onOpen': () => open(), 'chatCopilot:close': close }));
  const { screen } = await renderInApp(<ChatCopilot />, 'dana', {}, (api) => {
    api.conditions = ['silent@createSession'];
  });
  await screen.getByRole('button', { name: 'Close' }).click();
  expect(close).toHaveBeenCalledOnce();
  await expect.element(screen.getByRole('heading')).not.toBeInTheDocument();
});

test('whoever goes on to another shift on the console changes that one', async () => {
  const shifts: unknown[] = [];
  const { screen } = await renderInApp(<ChatCopilot />, 'dana', { themeName: 'console' }, (api) =>
    api.override(
      rest.post<{ context: CopilotChatContext }>('copilot/createSession', async ({ request }) => {
        // Reads a clone, so the body of the request itself stays unread for whoever handles it
        // next.
        shifts.push((await request.clone().json()).context.shiftId);
      }),
    ),
  );
  // Once the person has loaded, the chat listens.
  const isOpened = () => {
    // Repeated by the poll, for an event sent before the chat listens is lost. Once it is open,
    // the same topic and shift are ignored, so `shifts` still holds a single `shift-1`.
    open('shift-1');
    return screen.getByRole('button', { name: 'Continue' }).query() !== null;
  };
  await expect.poll(isOpened).toBe(true);
  await expect.poll(() => shifts).toEqual(['shift-1']);
  open('shift-2');
  await expect.poll(() => shifts).toEqual(['shift-1', 'shift-2']);
});
