import { onTestFinished } from 'vitest';
import { page, userEvent } from 'vitest/browser';
import { dispatchIntegrationEvent, listenToEvents } from '../../../src/core/bridge/bridge';
import type { HostOptions } from '../../../src/core/session/sessionRecords';
import { removeCookie } from '../../../src/core/storage/cookies';
import { renderIntoContainer } from '../../../src/shell/renderIntoContainer';
import type { StandInApi } from '../../api/standInApi';
import { startStandInApi } from '../../api/testApi';
// Loaded ahead: a test would count the time for its code as its own.
import '../../../src/features/login/app/LoginApp';
import { loginPages } from '../../../src/features/login/pages';

interface OpeningOptions {
  hostOptions?: HostOptions;
  /** What each captcha gives. Left out, it is another token each time. */
  captchaToken?: string;
  /** Changes records and answers before the first call. */
  prepare?: (api: StandInApi) => void;
}

/**
 * Draws the sign-in app on a phone that knows nobody, and plays the host: it passes the captcha, and notes whom it got
 * back.
 */
export async function openLoginApp(
  props: { defaultRoute?: string; [name: string]: unknown } = { urlEnterpriseName: 'harborlane' },
  { hostOptions, captchaToken, prepare }: OpeningOptions = {},
) {
  // The code of the first page, for the same reason.
  await loginPages[props.defaultRoute ?? '']?.();
  const api = startStandInApi();
  prepare?.(api);
  const outcomes: string[] = [];
  const stopListening = listenToEvents({
    'login:showCaptcha': () =>
      setTimeout(() => dispatchIntegrationEvent('login:captchaPassed', captchaToken ?? crypto.randomUUID())),
    'login:loggedOut': () => outcomes.push('signed out'),
    'login:unmount': (outcome) => outcomes.push(outcome?.sessionId ?? 'nobody'),
  });
  const container = document.body.appendChild(document.createElement('div'));
  const options = { requiresBusiness: false, needsSession: false, ...hostOptions };
  const open = (props: object) =>
    renderIntoContainer(container, 'LoginApp', options, { defaultRoute: '/', ...props });
  const unmount = await open(props);
  onTestFinished(() => {
    unmount();
    container.remove();
    stopListening();
    forgetEverybody();
  });
  return { api, outcomes, open };
}

function forgetEverybody() {
  localStorage.clear();
  sessionStorage.clear();
  for (const path of ['/', '/tavrin/']) removeCookie('tvnctx', path);
}

export async function signIn(userName: string, password = 'croissant') {
  await userEvent.fill(page.getByPlaceholder('Email or username'), userName);
  await userEvent.fill(page.getByPlaceholder('Password'), password);
  await userEvent.click(page.getByRole('button', { name: 'Sign in' }));
}
