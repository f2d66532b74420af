import { reportException } from '../core/bridge/bridge';
import { loadPageAnewWith } from '../core/platform/tryAgain';
import { onOutdatedPage } from '../i18n/outdatedPage';
import { hasGivenSessions } from './renderings';

/** Whether the app has called a function that the page itself doesn't: one that loads anew would not know of it. */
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
