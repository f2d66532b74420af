/*
 * Checks in a real browser how the countdown starts, runs out, is stored and reaches the host. A
 * small button stands in for a page: its text is the seconds left, and a press sends again. Tests
 * put an earlier click into `sessionStorage` before drawing, since the hook reads it only on its
 * first render.
 */
import { afterEach, beforeEach, expect, test, vi } from 'vitest';
import { render } from 'vitest-browser-react';
import { listenToEvents } from '../../../../core/bridge/bridge';
import { AppContext, type AppContextValue } from '../../../../core/session/AppContext';
import { useResendCountdown } from './useResendCountdown';

/**
 * Has to match the key that the hook builds from the `timerId` in `Countdown`.
 */
const KEY = 'VerifyEmail-resendButtonClickedTime';

// Only `Date` is faked. The interval still ticks in real time, and reads whatever time a test has
// set.
beforeEach(() => {
  // A busy machine may need seconds to draw: the clock stands until a test moves it.
  vi.useFakeTimers({ toFake: ['Date'] });
});
afterEach(() => void vi.useRealTimers());

interface CountdownProps {
  request?: () => Promise<unknown>;
  clearTimerOnUnmount?: boolean;
}

/** Shows the seconds left, and sends again at a press. */
function Countdown({ request = async () => {}, clearTimerOnUnmount }: CountdownProps) {
  // `resendVerification` passes a failure on, so the press has to catch it, or the rejection would
  // go unhandled.
  const timer = useResendCountdown({ request, timerId: 'VerifyEmail', clearTimerOnUnmount });
  return (
    <button type="button" onClick={() => timer.resendVerification().catch(() => {})}>
      {timer.secondsToResend} s
    </button>
  );
}

/**
 * The context can be empty because the requests here make no use of the client they are given.
 */
async function renderCountdown(props: CountdownProps) {
  const screen = await render(
    <AppContext value={{} as AppContextValue}>
      <Countdown {...props} />
    </AppContext>,
  );
  const button = screen.getByRole('button');
  // Matched from start to end, or "0 s" would also be found in "60 s".
  const expectSeconds = (seconds: number) =>
    expect.element(button).toHaveTextContent(new RegExp(`^${seconds} s$`));
  return { screen, button, expectSeconds };
}

// The delay is 60 seconds: 30 gone leave 30, and 90 gone would give -30, which is raised to 0.
test.each([
  { secondsAgo: 30, left: 30 },
  { secondsAgo: 90, left: 0 },
  { secondsAgo: -3600, left: 59 },
])('$secondsAgo seconds after a click, $left are left', async ({ secondsAgo, left }) => {
  sessionStorage.setItem(KEY, String(Date.now() - secondsAgo * 1000));
  const { expectSeconds } = await renderCountdown({});
  await expectSeconds(left);
});

test('the click is kept until the time is over', async () => {
  sessionStorage.setItem(KEY, String(Date.now() - 58_000));
  const { expectSeconds } = await renderCountdown({ clearTimerOnUnmount: false });
  await expectSeconds(2);
  expect(sessionStorage).toHaveLength(1);
  // 58 seconds were gone and now 60 are, so the next tick counts 0, and only then does the hook
  // remove the click.
  vi.setSystemTime(Date.now() + 2000);
  await expectSeconds(0);
  await expect.poll(() => sessionStorage).toHaveLength(0);
});

test.each([
  { clearTimerOnUnmount: true, kept: 0 },
  { clearTimerOnUnmount: false, kept: 1 },
])('what is sent starts the time, and the host hears of it ($clearTimerOnUnmount)', async (row) => {
  const hear = vi.fn();
  const stopListening = listenToEvents({ 'login:resendButtonClicked': hear });
  const { screen, button, expectSeconds } = await renderCountdown(row);
  await button.click();
  await expectSeconds(60);
  // The host hears the same number that is stored, as the hook reads the clock once for both.
  expect(hear).toHaveBeenCalledWith(JSON.parse(sessionStorage.getItem(KEY) ?? ''));
  await screen.unmount();
  expect(sessionStorage).toHaveLength(row.kept);
  stopListening();
});

// A failed request never gets to `startFrom`, so the count stays at 0 and the second press sends
// again.
test('after a failure somebody can try again at once', async () => {
  const request = vi.fn().mockRejectedValue(new Error('refused'));
  const { button, expectSeconds } = await renderCountdown({ request });
  await button.click();
  await button.click();
  await expectSeconds(0);
  expect(request).toHaveBeenCalledTimes(2);
});
