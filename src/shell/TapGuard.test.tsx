/*
 * Tries quick double taps and key presses on small controls inside the app and counts how many get
 * through. `Counting` holds the count, passes it to one of the `places` and shows it in an
 * `output`, which the tests find by its role `status`. Where the first tap changes the control or
 * raises a closing event, one of two taps counts; a button that stays the same counts both. The
 * last test lets a page change by itself instead, some time after the tap.
 */
import { useState } from 'react';
import { expect, onTestFinished, test } from 'vitest';
import { userEvent } from 'vitest/browser';
import { renderInApp } from '../../dev/api/renderInApp';
import { dispatchIntegrationEvent } from '../core/bridge/bridge';

interface PlaceProps {
  /** Counts the taps that have arrived. */
  count: number;
  add: () => void;
}

/**
 * The new `key` of the first place makes React put another button where the tapped one was,
 * although it looks the same. `aria-pressed` and `checked` change on an element that stays.
 */
const places = {
  'the next question': ({ count, add }: PlaceProps) => (
    <button key={count} type="button" onClick={add}>
      Yes
    </button>
  ),
  'a switch that the first one has pressed': ({ count, add }: PlaceProps) => (
    <button type="button" aria-pressed={count % 2 === 1} onClick={add}>
      Like
    </button>
  ),
  'a switch': ({ count, add }: PlaceProps) => (
    <input type="checkbox" aria-label="Notifications" checked={count % 2 === 1} onChange={add} />
  ),
  'a page that the app is about to close': ({ add }: PlaceProps) => (
    <button type="button" onClick={() => [add(), dispatchIntegrationEvent('chat:onClose')]}>
      Close
    </button>
  ),
  'a button that stays as it is': ({ add }: PlaceProps) => (
    <button type="button" onClick={add}>
      +
    </button>
  ),
};

function Counting({ Place }: { Place: (props: PlaceProps) => React.ReactNode }) {
  const [count, setCount] = useState(0);
  return (
    <>
      <Place count={count} add={() => setCount(count + 1)} />
      <output>{count}</output>
    </>
  );
}

test.each([
  { place: 'the next question', taps: 1 },
  { place: 'a switch that the first one has pressed', taps: 1 },
  { place: 'a switch', taps: 1 },
  { place: 'a page that the app is about to close', taps: 1 },
  { place: 'a button that stays as it is', taps: 2 },
] as const)(
  'of two quick taps on $place, $taps count, and one later always does',
  async ({ place, taps }) => {
    const { screen } = await renderInApp(<Counting Place={places[place]} />);
    const count = screen.getByRole('status');
    const control = screen.getByRole(place === 'a switch' ? 'checkbox' : 'button');
    await control.dblClick();
    // For `a switch` this reads 1, and 2 after the later click. For the button that stays as it
    // is, it reads 2 and then 3.
    await expect.element(count).toHaveTextContent(`${taps}`);
    await control.click();
    await expect.element(count).toHaveTextContent(`${taps + 1}`);
  },
);

test('two quick presses of a key ask the app for one thing', async () => {
  const Close = places['a page that the app is about to close'];
  const { screen } = await renderInApp(<Counting Place={Close} />);
  await expect.element(screen.getByRole('button')).toBeVisible();
  await userEvent.tab();
  await userEvent.keyboard('{Enter}{Enter}');
  await expect.element(screen.getByRole('status')).toHaveTextContent('1');
  // Sets the third press apart from the pair, so that it counts as one of its own.
  await new Promise((resolve) => setTimeout(resolve, 400));
  await userEvent.keyboard('{Enter}');
  await expect.element(screen.getByRole('status')).toHaveTextContent('2');
});

test('a tap that comes just as an answer changes the page is not for what the answer has brought', async () => {
  const { screen } = await renderInApp(<LatePage />);
  const late = screen.getByRole('button', { name: 'Delete' });
  // Resolves once Delete is in the page and a point 5 pixels inside its corner belongs to
  // something else, which means that it is covered. The observer has to run before Send is
  // clicked, or a short cover could come and go unseen.
  const isCovered = new Promise((resolve) => {
    const observer = new MutationObserver(() => {
      const button = late.query();
      if (!button) return;
      const { x, y } = button.getBoundingClientRect();
      if (!button.contains(document.elementFromPoint(x + 5, y + 5))) resolve(true);
    });
    observer.observe(document.body, { subtree: true, childList: true, attributes: true });
    onTestFinished(() => observer.disconnect());
  });
  await screen.getByRole('button', { name: 'Send' }).click();
  await isCovered;
  // The cover must not stay for good: in the end the button has to take a click.
  await late.click();
});

/** Its answer takes longer than a double tap. */
function LatePage() {
  const [hasAnswer, setHasAnswer] = useState(false);
  // The `key` makes Delete a new element. Without it, React would keep the Send button and only
  // change its label and handler.
  return hasAnswer ? (
    <button key="late" type="button">
      Delete
    </button>
  ) : (
    <button type="button" onClick={() => setTimeout(() => setHasAnswer(true), 600)}>
      Send
    </button>
  );
}
