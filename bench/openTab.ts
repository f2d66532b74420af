import { EventEmitter, once } from 'node:events';
import type { CDPSession } from 'playwright';

const SCREEN = { width: 390, height: 844, deviceScaleFactor: 1, mobile: false };

export type Tab = Awaited<ReturnType<typeof openTab>>;

/**
 * Opens a tab as a phone has it: nobody debugs it. Playwright does so with its own, and Chromium then reads React's code again
 * for each error that this prepares while it starts. It leaves alone what stands in a browser context that it didn't make.
 */
export async function openTab(browser: CDPSession, browserContextId: string) {
  const { targetId } = await browser.send('Target.createTarget', { url: 'about:blank', browserContextId });
  const { sessionId } = await browser.send('Target.attachToTarget', { targetId });

  const messages = new EventEmitter();
  browser.on('Target.receivedMessageFromTarget', (received) => {
    if (received.sessionId !== sessionId) return;
    const { id, method, params, result, error } = JSON.parse(received.message);
    if (error) messages.emit('error', new Error(error.message));
    else messages.emit(id ? `answer ${id}` : method, result ?? params);
  });

  let sent = 0;
  const send: CDPSession['send'] = async (method, params) => {
    const id = ++sent;
    const answer = once(messages, `answer ${id}`);
    const message = JSON.stringify({ id, method, params });
    await browser.send('Target.sendMessageToTarget', { sessionId, message });
    return (await answer)[0];
  };
  await send('Emulation.setDeviceMetricsOverride', SCREEN);
  await send('Page.enable');
  await send('Page.setLifecycleEventsEnabled', { enabled: true });
  messages.on('Page.lifecycleEvent', ({ name }) => messages.emit(name));
  return {
    messages,
    send,
    /** Answers when the page begins, and `atRest` once nothing has loaded for half a second. */
    async goTo(url: string) {
      await send('Page.navigate', { url });
      return { atRest: once(messages, 'networkIdle') };
    },
    close: () => browser.send('Target.closeTarget', { targetId }),
  };
}
