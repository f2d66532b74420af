import { useLocation } from 'react-router';
import { expect, onTestFinished, test } from 'vitest';
import { page } from 'vitest/browser';
import type { Condition } from '../../../../dev/api/conditions';
import { refuse, rest } from '../../../../dev/api/rest';
import { startStandInApi } from '../../../../dev/api/testApi';
import { dispatchIntegrationEvent, listenToEvents } from '../../../core/bridge/bridge';
import { componentRegistry } from '../../../shell/componentRegistry';
import { renderIntoContainer } from '../../../shell/renderIntoContainer';
import { FlowRouter } from '../../../ui/navigation/FlowRouter';
import { LoginStateProvider } from '../context/LoginStateProvider';
import { useRestoreAccountAccess } from './useRestoreAccountAccess';

interface HelpProps {
  lastName?: string;
  email?: string;
  isForgetPassword?: boolean;
  searchForSocialLoginAccount?: boolean;
}

/**
 * Prints the error key if there is one, otherwise the current path, so a single text lookup covers
 * both success and failure. The options spread last, so a case can override the two defaults.
 */
function Help({ lastName = 'Ortega', email = 'luis@harborlane.example', ...options }: HelpProps) {
  const { restoreAccountAccess, errorTranslationKey, translationData } = useRestoreAccountAccess({
    isForgetPassword: true,
    searchForSocialLoginAccount: true,
    ...options,
  });
  const { pathname, state } = useLocation();
  return (
    <>
      <button type="button" onClick={() => restoreAccountAccess({ lastName, email })}>
        Help
      </button>
      <output>{errorTranslationKey ?? pathname}</output>
      <p data-testid="state">{JSON.stringify({ ...state, ...translationData })}</p>
    </>
  );
}

/** Asks for help, with a host that passes every captcha. */
async function askForHelp(props: HelpProps) {
  componentRegistry.Help = async () => () => (
    <LoginStateProvider>
      <FlowRouter>
        <Help {...props} />
      </FlowRouter>
    </LoginStateProvider>
  );
  // The random part gives each pass a different token, as the second data centre needs a captcha
  // of its own.
  const passCaptcha = () => dispatchIntegrationEvent('login:captchaPassed', `passed ${Math.random()}`);
  // The timeout answers only after the dispatch that asked for the captcha has returned.
  const stopListening = listenToEvents({ 'login:showCaptcha': () => setTimeout(passCaptcha) });
  const container = document.body.appendChild(document.createElement('div'));
  const unmount = await renderIntoContainer(container, 'Help', { requiresBusiness: false });
  // Registered before the click, so the page and the listener go away even when a later step
  // fails.
  onTestFinished(() => {
    unmount();
    container.remove();
    stopListening();
  });
  await page.getByRole('button', { name: 'Help' }).click();
}

const noa = { lastName: 'Levi', email: 'noa@harborlane.example' };
const sam = { lastName: 'Lockhart', email: 'sam@harborlane.example' };

// `leadsTo` is a path or a translation key, and `data` is text expected in the route state or in
// the translation data. Levi appears twice: with the social search on she is sent to her provider,
// with it off she gets a reset code like others.
test.each<{ props: HelpProps; trouble?: Condition; leadsTo: string; data?: string }>([
  { props: {}, leadsTo: '/forgot-login-info/enter-reset-code', data: 'luis@harborlane.example' },
  { props: { isForgetPassword: false }, leadsTo: '/forgot-login-info/success' },
  { props: noa, leadsTo: '/forgot-login-info/log-in-with-your-idp', data: 'Google' },
  {
    props: { ...noa, searchForSocialLoginAccount: false },
    leadsTo: '/forgot-login-info/enter-reset-code',
  },
  { props: { lastName: 'Nobody' }, leadsTo: 'auth:oops-we-could-not-find-your-account' },
  { props: sam, leadsTo: 'auth:too-many-attempts-try-again-in-x-min', data: '5' },
  { props: {}, trouble: '400@recaptcha/validate', leadsTo: 'auth:could-not-verify-captcha' },
  {
    props: {},
    trouble: 'offline@forgot',
    leadsTo: 'global:please-check-your-internet-connection-and-try-again',
  },
])('$props leads to $leadsTo', async ({ props, trouble, leadsTo, data = '' }) => {
  const api = startStandInApi();
  // Has to be set before the hook sends its first request.
  if (trouble) api.conditions = [trouble];
  await askForHelp(props);
  await expect.element(page.getByText(leadsTo)).toBeVisible();
  // Read once, without waiting, which works because the outcome is already visible by then.
  const state = page.getByTestId('state').element().textContent;
  expect(state).toContain(data);
  // The route state is built from the request without its token, and this keeps it so.
  expect(state).not.toMatch(/captcha/i);
});

test('another data centre is asked in its place, once and with a captcha of its own', async () => {
  const api = startStandInApi();
  const loginFailureContext = { reason: 'RequiresDCRedirect', appUrl: '/tavrin/2/tavrin' };
  const requests = () => api.requests.map(({ path }) => path);
  // The refusal makes the hook switch to the path in `appUrl` and send again.
  api.override(rest.post('user/v2/password/forgot', () => refuse('Elsewhere', 409, { loginFailureContext })));
  await askForHelp({});
  await expect.element(page.getByText('auth:something-went-wrong')).toBeVisible();
  // The list ends after the second round: the repeated `send` runs outside the `try`, so its
  // failure is shown and not followed again.
  expect(requests()).toEqual([
    'recaptcha/siteKey',
    'recaptcha/validate',
    'user/v2/password/forgot',
    '2/tavrin/recaptcha/siteKey',
    '2/tavrin/recaptcha/validate',
    '2/tavrin/user/v2/password/forgot',
  ]);
});
