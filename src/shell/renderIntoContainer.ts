import { startDates } from '../core/dates/startDates';
import type { HostOptions } from '../core/session/sessionRecords';
import { languagePrefix } from '../i18n/languages';
import { startTexts } from '../i18n/startTexts';
import { componentRegistry } from './componentRegistry';
import { claimRendering, endRendering, isAlive } from './renderings';
import { showLoadFailure } from './showLoadFailure';

const SHORT_WAIT_MS = 30;
/** To draw a screen without its content and then again takes a slow phone longer than to leave its outlines there. */
const PLACEHOLDER_WAIT_MS = 200;

/** The last call for each container wins, whichever screen is there first. */
const latestCalls = new WeakMap<Element, object>();

/**
 * Draws a registered screen into a container: an element, or a selector. Drawing again into the same container
 * updates what is there. Resolves with the function that takes everything down; fails with "Component not
 * found" for a name that isn't registered, and then leaves the container as it was.
 */
export async function renderIntoContainer(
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

  // The screen, the shell, the texts and the session's data are all on their way at the same time.
  // It draws when the language is there too: a date in English would stay English.
  const language = Promise.all([
    startTexts(hostOptions.locale),
    startDates(hostOptions.locale, hostOptions.use24h),
  ]);
  document.body.lang = (hostOptions.locale || 'en').replace('_', '-');
  // The page stays mirrored: what else it shows was drawn that way.
  if (languagePrefix(hostOptions.locale) === 'he') document.body.dir = 'rtl';
  const call = {};
  latestCalls.set(element, call);
  const isOvertaken = () => latestCalls.get(element) !== call;
  const rendering = claimRendering(element, hostOptions, name, props);
  try {
    const [Screen, { renderScreen }] = await Promise.all([
      loadScreen(props),
      import('./renderScreen'),
      language,
    ]);
    if (!Screen) throw new Error('Component not found');
    // While the code was starting, answers may have come that nobody has read yet. With them, the screen draws once.
    const longest = element.querySelector('.skeleton') ? PLACEHOLDER_WAIT_MS : SHORT_WAIT_MS;
    await Promise.race([rendering.firstAnswers, new Promise((resolve) => setTimeout(resolve, longest))]);
    if (!isOvertaken()) {
      // Somebody may have taken everything down in the meantime.
      const current = isAlive(rendering) ? rendering : claimRendering(element, hostOptions, name, props);
      renderScreen(current, hostOptions, Screen, props);
    }
  } catch (error) {
    if (!isOvertaken() && !rendering.drawing) {
      // The next call begins anew. Until then, somebody may want to leave.
      rendering.hasCrashed = true;
      const tryAgain = () => renderIntoContainer(element, name, hostOptions, props).catch(() => {});
      showLoadFailure(element, tryAgain);
    }
    throw error;
  }
  return () => endRendering(element);
}

/** Hosts pass null for what they don't have: it takes the default, as if it weren't there. */
const dropNulls = (fields?: object | null) =>
  Object.fromEntries(Object.entries(fields ?? {}).filter(([, value]) => value !== null));

/** Most people come here to get a session, and may have no job yet. */
function buildSignInOptions(options: HostOptions): HostOptions {
  const hasBusiness = Boolean(options.sessionId && (options.locationId || options.business));
  return { needsSession: false, ...options, ...(!hasBusiness && { requiresBusiness: false }) };
}
