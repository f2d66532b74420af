/*
 * Checks in a real browser where the focus goes when the content of a followed screen changes.
 * Each test fills a fresh screen, changes its elements directly as a moving app would, and reads
 * the result through `nameFocus`. Together the tests cover a page that replaces another, one that
 * opens beside or over a list, and a dialog that outlasts the page below it.
 */
import { expect, onTestFinished, test } from 'vitest';
import { userEvent } from 'vitest/browser';
import { followPages } from './followPages';

const field = '<input>';
/**
 * A heading within an article belongs to a post, so it must not be taken for the title of the
 * page.
 */
const post = '<article><h1>Written by somebody</h1></article>';

function openScreen() {
  const screen = document.body.appendChild(document.createElement('div'));
  const stop = followPages(screen);
  // Runs after a failed test, too, so no screen is left to disturb the next one.
  onTestFinished(() => {
    stop();
    screen.remove();
  });
  return screen;
}

// The `hidden` page with `display: block` is still laid out, as in a `PageStack`, so its heading
// has to be passed over because of the attribute.
test.each([
  { page: '<h1>Rules</h1>', focused: 'Rules' },
  { page: `${post}<h1>Rules</h1>`, focused: 'Rules' },
  { page: '<div style="visibility: hidden"><h1>Home</h1></div><h1>Rules</h1>', focused: 'Rules' },
  { page: '<div hidden style="display: block"><h1>Home</h1></div><h1>Rules</h1>', focused: 'Rules' },
  { page: `<h1>Rules</h1>${field}`, focused: 'the field', takesFocus: true },
  { page: post, focused: 'nothing' },
])('after a tap that leads to $page, $focused has the focus', async ({ page, focused, takesFocus }) => {
  const screen = openScreen();
  screen.innerHTML = '<h1>Home</h1><button>Open</button>';
  const button = screen.querySelector('button');
  button?.focus();
  button?.click();
  screen.innerHTML = page;
  if (takesFocus) screen.querySelector('input')?.focus();
  // A fixed wait, not a poll: where the focus should stay away, a poll would pass before anything
  // could have gone wrong.
  await new Promise((resolve) => setTimeout(resolve, 700));
  expect(nameFocus()).toBe(focused);
});

test('a page that opens beside its list has the focus, and then the list again', async () => {
  const screen = openScreen();
  screen.innerHTML = '<h1>Chats</h1><button>Ada</button>';
  await expect.poll(() => screen.querySelector('h1')).not.toBeNull();
  await userEvent.keyboard('{Tab}{Enter}');
  const chat = document.createElement('section');
  chat.innerHTML = '<h1>Hello</h1><button>Close</button>';
  screen.prepend(chat);
  await expect.poll(nameFocus).toBe('Hello');
  // Moves on from the heading to "Close", so the focus is inside the chat when that is removed.
  await userEvent.keyboard('{Tab}');
  chat.remove();
  await expect.poll(nameFocus).toBe('Ada');
});

test('a list that has waited behind a page gives the focus back to what had opened that, as long as it is there', async () => {
  const screen = openScreen();
  screen.innerHTML = '<div><h1>Chats</h1><button>Ada</button><button>Ben</button></div>';
  const list = screen.firstElementChild as HTMLElement;
  const ben = list.lastElementChild as HTMLElement;
  const openChat = async () => {
    ben.click();
    // The list is hidden and not removed, so the button that opened the chat is still the same
    // element afterwards.
    list.hidden = true;
    const chat = screen.appendChild(document.createElement('section'));
    chat.innerHTML = '<h1>Hello</h1><button>Close</button>';
    await expect.poll(nameFocus).toBe('Hello');
    chat.querySelector('button')?.click();
    list.hidden = false;
    chat.remove();
  };
  await new Promise((resolve) => setTimeout(resolve, 300));
  await openChat();
  await expect.poll(nameFocus).toBe('Ben');
  await openChat();
  // With the opener gone, the heading of the list is what remains to take the focus.
  ben.remove();
  await expect.poll(nameFocus).toBe('Chats');
});

test('after a dialog that has led to another page and fades over it, the page has the focus', async () => {
  const screen = openScreen();
  const dialog = document.createElement('dialog');
  screen.innerHTML = '<h1>Home</h1><button>Open</button>';
  screen.querySelector('button')?.click();
  document.body.append(dialog);
  dialog.innerHTML = '<button>Go on</button>';
  // The dialog stands outside the screen and takes the focus to its button, which must keep it
  // while the page below changes.
  dialog.show();
  screen.innerHTML = '<h1>Rules</h1>';
  await new Promise((resolve) => setTimeout(resolve, 300));
  expect(nameFocus()).toBe('Go on');
  dialog.remove();
  await expect.poll(nameFocus).toBe('Rules');
});

/**
 * A field has no text and the body has that of the whole page, so these two go by their tag.
 */
function nameFocus() {
  const active = document.activeElement;
  const names = { INPUT: 'the field', BODY: 'nothing' } as Record<string, string>;
  return names[active?.tagName ?? ''] ?? active?.textContent;
}
