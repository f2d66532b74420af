/*
 * Runs `followPages` on a screen without any `h1`, so that each change of the page ends in the
 * `restore` of `rememberPlace`. `walkOn` makes Tab the last input, without which `restore` does
 * nothing. The tests then take the focus away and poll or wait, because the answer comes only
 * after a paint.
 */
import { expect, onTestFinished, test } from 'vitest';
import { userEvent } from 'vitest/browser';
import { followPages } from './followPages';

const get = (id: string) => document.getElementById(id) as HTMLButtonElement;

function openScreen() {
  const screen = document.body.appendChild(document.createElement('div'));
  const stop = followPages(screen);
  onTestFinished(() => {
    stop();
    screen.remove();
  });
  screen.innerHTML =
    '<button id="like">Like</button><button id="send">Send</button><button id="more">More</button>';
}

/** Walks by Tab from the first control to the second. */
async function walkOn() {
  await userEvent.click(get('like'));
  await userEvent.keyboard('{Tab}');
  expect(focusedId()).toBe('send');
}

const focusedId = () => document.activeElement?.id;

test('a button that is off while it sends has the focus again afterwards', async () => {
  openScreen();
  await walkOn();
  get('send').disabled = true;
  await expect.poll(focusedId).toBe('');
  // Until now `restore` has found Send first in the way but off, and has waited instead of falling
  // back to Like.
  get('send').disabled = false;
  await expect.poll(focusedId).toBe('send');
});

test('when the control that has the focus goes, the one before has it', async () => {
  openScreen();
  await walkOn();
  get('send').remove();
  await expect.poll(focusedId).toBe('like');
});

test('what may no longer be used lets the focus go to the control before', async () => {
  openScreen();
  await walkOn();
  get('send').inert = true;
  await expect.poll(focusedId).toBe('like');
});

test('when a part of the page has no control any more, what stands there now has the focus, and no other part', async () => {
  openScreen();
  await walkOn();
  const card = get('more').parentElement?.appendChild(document.createElement('section'));
  card?.append(get('send'));
  // Moving the button has dropped its focus. The boxes around a control are listed on `focusin`,
  // so only this makes the section the part to return to, ahead of Like.
  get('send').focus();
  card?.replaceChildren('Sent');
  await expect.poll(() => document.activeElement?.textContent).toBe('Sent');
});

test.each([
  { who: 'taps', leave: () => get('send').remove(), start: () => userEvent.click(get('send')) },
  {
    who: 'lets go of a field on purpose',
    leave: () => get('send').blur(),
    start: walkOn,
  },
])('nothing takes the focus of somebody who $who', async ({ start, leave }) => {
  openScreen();
  await start();
  leave();
  // A blur changes nothing in the page, so this change makes the observer run.
  get('like').append('!');
  await new Promise((resolve) => setTimeout(resolve, 700));
  expect(document.activeElement).toBe(document.body);
});
