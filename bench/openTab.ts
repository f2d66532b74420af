import { EventEmitter, once } from 'node:events';
import type { CDPSession } from 'playwright';

const SCREEN = { width: 390, height: 844, deviceScaleFactor: 1, mobile: false };

export type Tab = Awaited<ReturnType<typeof openTab>>;

/**
 * Opens a tab without a debugger, as on a phone. Playwright debugs each tab of its own: Chromium then parses React's code anew
 * for every error object that React creates while it starts, and the page looks slower than it is. A tab in a browser context
 * that Playwright didn't make is left alone.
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
