/*
 * Hides the differences between the two sign-in libraries behind one pattern: a `prepare` function
 * loads the script where needed, sets the library up and gives back the function that opens the
 * window. Both pass their answers through `take`, which reports a code, a failure or, after a
 * cancellation, nothing. Preparing rejects when the script brings no library.
 */
import { addScript } from '../../../core/platform/addScript';

const GOOGLE_SCRIPT_URL =
  import.meta.env.VITE_GOOGLE_SIGN_IN_SCRIPT_URL ?? 'https://accounts.google.com/gsi/client';
const APPLE_SCRIPT_URL =
  import.meta.env.VITE_APPLE_SIGN_IN_SCRIPT_URL ??
  'https://appleid.cdn-apple.com/appleauth/static/jsapi/appleid/1/en_US/appleid.auth.js';

interface CodeAnswer {
  code?: string;
  error?: string;
}

/** What the libraries say when somebody has changed their mind. */
const CANCELLED = ['access_denied', 'popup_closed', 'popup_closed_by_user', 'user_cancelled_authorize'];

declare global {
  interface Window {
    google?: {
      accounts?: { oauth2: { initCodeClient(options: object): { requestCode(): void } } };
    };
    AppleID?: {
      auth: { init(options: object): void; signIn(): Promise<{ authorization?: CodeAnswer }> };
    };
  }
}

interface ProviderOptions {
  clientId: string;
  redirectURI: string;
  /** When the person cancels, neither this nor `onFailure` is called. */
  onCode: (code: string) => void;
  onFailure: () => void;
}

/**
 * A code wins over an error. An answer with neither counts as a failure, because a missing error
 * isn't among the cancelled ones.
 */
function take({ code, error = '' }: CodeAnswer, { onCode, onFailure }: ProviderOptions) {
  if (code) onCode(code);
  else if (!CANCELLED.includes(error)) onFailure();
}

/** Loads the provider's library. Gives the function that opens its sign-in window. */
export async function prepareGoogleSignIn(options: ProviderOptions) {
  if (!window.google?.accounts) await addScript(GOOGLE_SCRIPT_URL);
  const client = window.google?.accounts?.oauth2.initCodeClient({
    client_id: options.clientId,
    scope: 'openid profile email ',
    ux_mode: 'popup',
    callback: (answer: CodeAnswer) => take(answer, options),
    // Trouble with the window itself comes here with a `type` instead of an `error`. Renamed,
    // `popup_closed` is found in `CANCELLED` and stays silent.
    error_callback: ({ type }: { type?: string }) => take({ error: type }, options),
  });
  if (!client) throw new Error('The script of Google brought no library');
  return () => client.requestCode();
}

export async function prepareAppleSignIn(options: ProviderOptions) {
  if (!window.AppleID) await addScript(APPLE_SCRIPT_URL);
  const auth = window.AppleID?.auth;
  if (!auth) throw new Error('The script of Apple brought no library');
  auth.init({
    clientId: options.clientId,
    redirectURI: options.redirectURI,
    scope: 'name email',
    usePopup: true,
    response_type: 'code',
    response_mode: 'form_post',
  });
  return async () => {
    // `signIn` fails when the person closes the window, too.
    const answer = await auth.signIn().catch((failure?: CodeAnswer) => ({ authorization: failure }));
    // A rejection stands in the place of the authorization by now, so `take` reads its `error`. A
    // rejection without a value becomes `{}` and calls `onFailure`.
    take(answer.authorization ?? {}, options);
  };
}
