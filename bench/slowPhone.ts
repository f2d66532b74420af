import type { Browser, CDPSession } from 'playwright';

/** How long a cheap phone takes for `drawList`. */
const PHONE_MS = 104;
const TIMES = 40;

const SLOW_NETWORK = {
  offline: false,
  latency: 150,
  downloadThroughput: 1_600_000 / 8,
  uploadThroughput: 750_000 / 8,
};

/** How many times slower than this machine's the phone's processor is: so every machine plays the same phone. */
export type SlowDown = { rate: number };

export async function findSlowDown(browser: Browser): Promise<SlowDown> {
  const page = await browser.newPage();
  const durations: number[] = [];
  while (durations.length < TIMES) durations.push(await page.evaluate(drawList));
  await page.close();
  // The shortest time counts: the other ones only say what else the machine was doing.
  return { rate: Math.max(1, PHONE_MS / Math.min(...durations)) };
}

export async function playSlowPhone(devTools: Pick<CDPSession, 'send'>, slowDown: SlowDown) {
  await devTools.send('Network.enable');
  await devTools.send('Network.emulateNetworkConditions', SLOW_NETWORK);
  await devTools.send('Emulation.setCPUThrottlingRate', slowDown);
}

/** Runs in a page. Says how long it has taken. */
function drawList() {
  const start = performance.now();
  const list = document.createElement('ul');
  for (let index = 0; index < 2000; index++) {
    const item = document.createElement('li');
    item.textContent = JSON.stringify({ index, name: `Item ${index}` });
    list.append(item);
  }
  document.body.append(list);
  list.getBoundingClientRect();
  list.remove();
  return performance.now() - start;
}
