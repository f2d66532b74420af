import { reportException } from '../core/bridge/bridge';
import { loadPageAnewWith } from '../core/platform/tryAgain';
import { onOutdatedPage } from '../i18n/outdatedPage';
import { hasGivenSessions } from './renderings';

/** The page's own code knows nothing of what the app has asked for since. */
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
  // Without a signal, there would be no page at all. And an app may have put its code into the page itself: then the server's
  // page has none.
  const page = await fetch(location.href, { cache: 'no-cache' }).then(
    (answer) => (answer.ok ? answer.text() : ''),
    () => '',
  );
  if (!page || page.includes('{integration_code}')) return;
  location.reload();
  await new Promise(() => {});
});
