import { startDates } from '../core/dates/startDates';
import type { HostOptions } from '../core/session/sessionRecords';
import { languagePrefix } from '../i18n/languages';
import { startTexts } from '../i18n/startTexts';
import { tryAgain } from '../loading/tryAgain';
import { waitToRetry } from '../loading/waitToRetry';
import { componentRegistry } from './componentRegistry';
import { noteCall } from './loadPageAnew';
import { claimRendering, endRendering, isAlive } from './renderings';
import { showLoadFailure } from './showLoadFailure';

/** How long a screen waits for its first answers before it is drawn without them. */
const SHORT_WAIT_MS = 30;
/** The same where the page shows the outlines of the screen: a slow phone takes longer than this to draw it twice. */
const PLACEHOLDER_WAIT_MS = 200;

/** The last call for each container wins, whichever screen is there first. */
const latestCalls = new WeakMap<Element, object>();

/**
 * Draws a registered screen into a container: an element, or a selector. Drawing again into the same container
 * updates what is there. Resolves with the function that takes everything down; fails with "Component not
 * found" for a name that isn't registered, and then leaves the container as it was.
 */
export function renderIntoContainer(
  container: string | Element,
  name: string,
  hostOptions?: HostOptions | null,
  props?: object | null,
) {
  noteCall();
  return draw(container, name, hostOptions, props);
}

async function draw(
  container: string | Element,
  name: string,
  givenOptions?: HostOptions | null,
  givenProps?: object | null,
) {
  const passedOptions: HostOptions = dropNulls(givenOptions);
  const hostOptions = name === 'LoginApp' ? buildSignInOptions(passedOptions) : passedOptions;
  const props = dropNulls(givenProps);
  const loadScreen = Object.hasOwn(componentRegistry, name) ? componentRegistry[name] : undefined;
  if (!loadScreen) throw new Error('Component not found');
  const element = typeof container === 'string' ? document.querySelector(container) : container;
  if (!element) throw new Error(`No element matches ${container}`);

  // Code, texts and the session's data load at the same time. The screen is drawn only once its language is there: a
  // date that was drawn in English would stay English.
  const language = loadLanguage(hostOptions);
  document.body.lang = (hostOptions.locale || 'en').replace('_', '-');
  // Never turned back: whatever else the page shows has been drawn from right to left.
  if (isRightToLeft(hostOptions)) document.body.dir = 'rtl';
  const call = {};
  latestCalls.set(element, call);
  const isOvertaken = () => latestCalls.get(element) !== call;
  const rendering = claimRendering(element, hostOptions, name, props);
  const loadCode = () => Promise.all([loadScreen(props), import('./renderScreen')]);
  const drawAgain = async () => {
    if (!isOvertaken()) await draw(element, name, hostOptions, props).catch(() => {});
  };
  // Brings the code first: `draw` would send the session's calls again with each try.
  const drawOnceLoaded = async (): Promise<void> => {
    await waitToRetry();
    if (isOvertaken() || !isAlive(rendering)) return;
    await Promise.all([loadCode(), loadLanguage(hostOptions)]).then(drawAgain, drawOnceLoaded);
  };
  let isLoaded = false;
  try {
    const [[Screen, { renderScreen }]] = await Promise.all([loadCode(), language]);
    isLoaded = true;
    if (!Screen) throw new Error('Component not found');
    // Answers may have come while the code was starting, and wait to be read. With them, the screen is drawn once.
    const longest = element.querySelector('.skeleton') ? PLACEHOLDER_WAIT_MS : SHORT_WAIT_MS;
    await Promise.race([rendering.firstAnswers, new Promise((resolve) => setTimeout(resolve, longest))]);
    if (!isOvertaken()) {
      // Somebody may have taken everything down in the meantime.
      const current = isAlive(rendering) ? rendering : claimRendering(element, hostOptions, name, props);
      renderScreen(current, hostOptions, Screen, props);
    }
  } catch (error) {
    if (!isOvertaken() && !rendering.drawing) {
      // Marked, so that the next call begins anew, but not ended: `closeAwaitedScreen` still lets people out.
      rendering.hasCrashed = true;
      showLoadFailure(element, () => tryAgain(drawAgain));
    }
    if (!isLoaded) drawOnceLoaded();
    throw error;
  }
  return () => endRendering(element);
}

const isRightToLeft = ({ locale }: HostOptions) => languagePrefix(locale) === 'he';

const loadLanguage = (options: HostOptions) =>
  Promise.all([
    startTexts(options.locale),
    startDates(options.locale, options.use24h),
    isRightToLeft(options) && import('../ui/theme/rightToLeftStyles'),
  ]);

/** Hosts pass null for what they don't have: it takes the default, as if it weren't there. */
const dropNulls = (fields?: object | null) =>
  Object.fromEntries(Object.entries(fields ?? {}).filter(([, value]) => value !== null));

/** Most people open the sign-in without a session, and may have no job yet: it waits for neither. */
function buildSignInOptions(options: HostOptions): HostOptions {
  const hasBusiness = Boolean(options.sessionId && (options.locationId || options.business));
  return { needsSession: false, ...options, ...(!hasBusiness && { requiresBusiness: false }) };
}
