/*
 * The native app's own code, as far as screens depend on it. It runs inside the host page: the listener template
 * calls these functions by the names of its placeholders.
 */
// biome-ignore lint/correctness/noUnusedVariables: the filled listener template reads it.
const app = {
  mobile_client_show_captcha: () => later(() => captchaPassed(createCaptchaToken())),
  mobile_client_idp_sign_in: (provider) => later(() => onIdpSignInSuccess('authorisation-code', provider)),
  mobile_client_scan_qr_code: () =>
    later(() => qrCodeScanned(JSON.stringify({ enterpriseName: 'harborlane' }))),
  // A new profile waits for the person to confirm the e-mail address: they follow the link in their inbox a little later.
  mobile_client_callback_store_backup_data: ({ sessionId }) =>
    setTimeout(() => followVerificationLink(sessionId), 6000),
  mobile_client_callback_request_locations_runtime_permission: () =>
    later(() => mobileClockInConfirmationSetLocationEnabled(true, 42.3601, -71.0589, 20)),
  // The development host has a drawer for the second web view; elsewhere nothing opens.
  mobile_client_callback_goToConfirmation: (request) => window.parent.clockInDrawer?.open(request),
  mobile_client_callback_screen_change: (detail) => window.parent.clockInDrawer?.resize(detail),
  mobile_client_callback_goToStatus: () => window.parent.clockInDrawer?.close(),
  mobile_client_callback_feedback_upload_logs: () =>
    later(() => onLogsUploaded({ responseStatus: 'SUCCESS', record: { token: 'logs-token' } })),
  mobile_client_work_profile_sso_redirect: () => later(() => ssoLoginSuccess()),
  mobile_client_unmount: (outcome) => {
    if (outcome?.sessionId) location.assign(`/index.html?session=${outcome.sessionId}`);
  },
};

/** The app always answers after the event has run its course, and a person takes a moment. */
function later(answer) {
  setTimeout(answer, 300);
}

function followVerificationLink(emailVerificationKey) {
  const body = JSON.stringify({ record: { emailVerificationKey } });
  fetch('/tavrin/user/verifyEmail', { method: 'POST', body });
}

/** A new one each time: the server takes a token only once. */
const createCaptchaToken = () => `captcha-token-${Math.random()}`;

const captchas = [];

/** The captcha library of the console, which shows its captchas within the page. One tick proves a person. */
window.grecaptcha = {
  ready: (callback) => callback(),
  render(element, { callback }) {
    element.innerHTML = '<label><input type="checkbox"> I am not a robot</label>';
    element.style =
      'width: 302px; padding: 27px 24px; border: 1px solid #d3d3d3; background: #f9f9f9; color: #000';
    element.querySelector('input').onchange = () => callback(createCaptchaToken());
    return captchas.push(element) - 1;
  },
  reset(id) {
    captchas[id].querySelector('input').checked = false;
  },
};

/** The libraries of Google and Apple. A question stands for the window in which they ask; "Cancel" closes it. */
window.google = {
  accounts: {
    oauth2: {
      initCodeClient: ({ callback }) => ({
        requestCode: () => confirm('Sign in with Google?') && callback({ code: 'authorisation-code' }),
      }),
    },
  },
};
window.AppleID = {
  auth: {
    init() {},
    async signIn() {
      if (!confirm('Sign in with Apple?')) throw new Error('popup_closed_by_user');
      return { authorization: { code: 'authorisation-code' } };
    },
  },
};

/** Whoever shows this page (the development host, a journey) may watch every event, also those the app ignores. */
function reportEvents(receiveEvent) {
  const names = Object.values(INTEGRATION_EVENTS).flatMap(Object.values);
  listenToEvents(Object.fromEntries(names.map((name) => [name, (detail) => receiveEvent(name, detail)])));
}

if (window.parent.receiveEvent) reportEvents(window.parent.receiveEvent);
