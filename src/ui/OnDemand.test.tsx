/*
 * Draws `OnDemand` in a real browser with loaders that fail, succeed or count their calls, and
 * checks when the code is asked for, what stands in its place, and what a closed part may do ahead
 * of time. The last test relies on the helpers at the end, whose dialog leaves a trace for an
 * effect, a style and a picture.
 */
import styled from '@emotion/styled';
import Dialog from '@mui/material/Dialog';
import { useEffect } from 'react';
import { afterEach, expect, test, vi } from 'vitest';
import { render } from 'vitest-browser-react';
import { OnDemand } from './OnDemand';
import { ThemeProviders } from './theme/ThemeProviders';

// Fake timers and the mocked `document.hidden` would otherwise carry over into the next test.
afterEach(() => {
  vi.useRealTimers();
  vi.restoreAllMocks();
});

test('a part whose code could not be fetched comes once the signal is back and somebody sees the page', async () => {
  // Just these two are faked; `Date` and the browser's events stay real.
  vi.useFakeTimers({ toFake: ['setTimeout', 'clearTimeout'] });
  const load = vi.fn().mockRejectedValueOnce(new Error('No signal')).mockResolvedValue('The form');
  const screen = await render(
    <OnDemand load={load} fallback="Loading">
      {(text: string) => text}
    </OnDemand>,
  );
  // Running the timers before one is set would do nothing, so the test first waits for it.
  await expect.poll(() => vi.getTimerCount()).toBe(1);
  await expect.element(screen.getByText('Loading')).toBeVisible();
  const hidden = vi.spyOn(document, 'hidden', 'get').mockReturnValue(true);
  await vi.runAllTimersAsync();
  // The wait is over, but the page counts as hidden: no second try may have started.
  expect(load).toHaveBeenCalledOnce();
  hidden.mockReturnValue(false);
  // Mocking the getter fires no event, so the test has to announce the change itself.
  document.dispatchEvent(new Event('visibilitychange'));
  await expect.element(screen.getByText('The form')).toBeVisible();
});

test('a part that people wait for says that the signal is gone, and comes at a tap', async () => {
  const load = vi.fn().mockRejectedValueOnce(new TypeError('Failed to fetch')).mockResolvedValue('The form');
  // The function is called without a failure while the code loads, so the default "Loading" shows;
  // after the failure it gets the view with the button.
  const screen = await render(
    <ThemeProviders>
      <OnDemand load={load} fallback={(failure = 'Loading') => failure}>
        {(text: string) => text}
      </OnDemand>
    </ThemeProviders>,
  );
  await expect.element(screen.getByText(/check your internet connection/)).toBeVisible();
  await screen.getByRole('button').click();
  await expect.element(screen.getByText('The form')).toBeVisible();
});

test('a part stands on, and loads no second time, when its import is written in place', async () => {
  const load = vi.fn(async () => 'The form');
  // The arrow function is a new one at each drawing, but `OnDemand` keeps the first. The input is
  // uncontrolled: if it were mounted anew, "Luis" would be gone.
  const draw = () => <OnDemand load={() => load()}>{(text: string) => <input aria-label={text} />}</OnDemand>;
  const screen = await render(draw());
  await screen.getByLabelText('The form').fill('Luis');
  await screen.rerender(draw());
  await expect.element(screen.getByLabelText('The form')).toHaveValue('Luis');
  expect(load).toHaveBeenCalledOnce();
});

test('a part that nobody has opened yet brings its styles ahead, and does nothing else', async () => {
  const ask = vi.fn();
  const draw = (isOpen: boolean) => (
    <ThemeProviders>
      <OnDemand load={loadQuestion} isOpen={isOpen}>
        {(Part) => <Part ask={ask} />}
      </OnDemand>
    </ThemeProviders>
  );
  const screen = await render(draw(false));
  // The part gets ready only when the page is idle, hence the long timeout.
  await expect.poll(() => findRules('width:123px'), { timeout: 5000 }).toHaveLength(1);
  expect(ask).not.toHaveBeenCalled();
  expect(document.querySelector('[role=dialog]')).toBeNull();
  expect(performance.getEntriesByName(picture)).toEqual([]);
  await screen.rerender(draw(true));
  await expect.element(screen.getByText('Sure?')).toHaveStyle({ width: '123px' });
  expect(ask).toHaveBeenCalledOnce();
  await expect.poll(() => performance.getEntriesByName(picture)).toHaveLength(1);
  // Opening the part must reuse the rule from the rehearsal, not write it a second time.
  expect(findRules('width:123px')).toHaveLength(1);
});

/**
 * Browsers write `width: 123px` with a space, so spaces are taken out; the text to look for must
 * have none.
 */
const findRules = (text: string) =>
  [...document.styleSheets]
    .flatMap((sheet) => [...sheet.cssRules])
    .filter(({ cssText }) => cssText.replaceAll(' ', '').includes(text));

function Question({ ask }: { ask: () => void }) {
  // Tells a rehearsal from an opening: effects don't run in a hidden `Activity`.
  useEffect(ask, [ask]);
  return (
    <Dialog open>
      <Answer>Sure?</Answer>
      <img src={picture} alt="" />
    </Dialog>
  );
}

/**
 * Resource entries are named by their absolute URL, so a relative path would match none, and the
 * check for an empty list would prove nothing.
 */
const picture = new URL('/picture.png', location.href).href;

const Answer = styled.p({ width: 123 });

/**
 * The part is itself a function, which is why `OnDemand` stores it with `setPart(() => code)`:
 * React would call a bare function as an updater.
 */
const loadQuestion = async () => Question;
