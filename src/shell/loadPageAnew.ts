import { reportException } from '../core/bridge/bridge';
import { onOutdatedPage } from '../loading/outdatedPage';
import { loadPageAnewWith } from '../loading/tryAgain';
import { hasGivenSessions } from './renderings';

/** Whether the app has called since the page's own code has run: a page that loads anew wouldn't know of that. */
let hasAppCalled = false;
let hasWritten = false;

export function noteCall() {
  hasAppCalled ||= document.readyState === 'complete';
}

addEventListener(
  'input',
  () => {
    hasWritten = true;
  },
  { capture: true, once: true },
);

onOutdatedPage(reportException);

loadPageAnewWith(async () => {
  if (hasAppCalled || hasWritten || !hasGivenSessions()) return;
  // Without a signal, there would be no page at all. And where the app has put its code into the page that it opened,
  // that of the server still has the placeholder, and would draw nothing.
  const page = await fetch(location.href, { cache: 'no-cache' }).then(
    (answer) => (answer.ok ? answer.text() : ''),
    () => '',
  );
  if (!page || page.includes('{integration_code}')) return;
  location.reload();
  // Until this page has gone, nobody goes on.
  await new Promise(() => {});
});
