import { HttpResponse } from 'msw';
import { useEffect } from 'react';
import { afterEach, beforeEach, expect, onTestFinished, test, vi } from 'vitest';
import { page, userEvent } from 'vitest/browser';
import { holdBack } from '../../dev/api/holdBack';
import { refuse, rest } from '../../dev/api/rest';
import type { StandInApi } from '../../dev/api/standInApi';
import { startStandInApi } from '../../dev/api/testApi';
import { people } from '../../dev/records/people';
import { listenToEvents } from '../core/bridge/bridge';
import { useAppContext } from '../core/session/AppContext';
import { keepRenewal } from '../core/session/keptRenewals';
import type { HostOptions } from '../core/session/sessionRecords';
import { useBusiness } from '../core/session/useBusiness';
import { readPersisted, writePersisted } from '../core/store/persistedState';
import { componentRegistry } from './componentRegistry';
import { eventFunctions } from './eventFunctions';
import { renderIntoContainer } from './renderIntoContainer';

let container: HTMLElement;

/**
 * Prints what reaches a screen as text. Its field has no state behind it, so what is typed there
 * lasts exactly as long as the element. Poll swallows its own failure: whatever people then see of
 * it comes from the app around the screen.
 */
function NoteScreen({ title = 'Untitled' }: { title?: string }) {
  const { api, isConsole, setSessionId } = useAppContext();
  const { name, startOfWeek, businessLoaded } = useBusiness();
  return (
    <main>
      <h1>{title}</h1>
      <p>{`${name} ${startOfWeek.format('dddd')} ${businessLoaded} ${isConsole}`}</p>
      <input aria-label="Note" />
      <button type="button" onClick={() => api.get('v1/newsfeed').catch(() => {})}>
        Poll
      </button>
      <button type="button" onClick={() => setSessionId(people[1]?.sessionId ?? '')}>
        Sign in
      </button>
    </main>
  );
}

beforeEach(() => {
  container = document.body.appendChild(document.createElement('div'));
  container.innerHTML = '<p>Loading the page</p>';
  // Set again before each test, because one of them puts a loader that fails in its place.
  componentRegistry.Note = async () => NoteScreen;
});

const signIn = ({ records }: StandInApi): HostOptions => ({
  sessionId: records.people[0]?.sessionId,
  locationId: 'loc-rhein',
});

afterEach(() => {
  container.remove();
  // The test with Hebrew leaves the direction on the body, and later tests would inherit it.
  document.body.removeAttribute('dir');
});

test('a screen appears with its business, and what the page showed before goes', async () => {
  const api = startStandInApi();
  const unmount = await renderIntoContainer(container, 'Note', signIn(api), { title: 'Notes' });
  await expect.element(page.getByRole('heading', { name: 'Notes' })).toBeVisible();
  await expect.element(page.getByText('loc-rhein Monday true false')).toBeVisible();
  expect(container.textContent).not.toContain('Loading the page');
  // The result tells whether there was a screen to take down, so a second call returns false.
  expect(unmount()).toBe(true);
  expect(unmount()).toBe(false);
  expect(container.innerHTML).toBe('');
});

test('a screen survives a host whose own code fails, and a page that empties its container', async () => {
  const options = {
    ...signIn(startStandInApi()),
    // Hosts pass null for what they don't have.
    ...({ apiPath: null, locale: null, needsSwitches: null } as object),
    // This error must neither fail the promise nor keep the screen from appearing.
    onComponentDidMount() {
      throw new Error('of the host');
    },
  };
  await renderIntoContainer(container, 'Note', options, { title: 'Notes' });
  await expect.element(page.getByRole('heading', { name: 'Notes' })).toBeVisible();
  // Removes the elements without telling React. The next call has to notice and draw them again
  // instead of updating what is no longer in the page.
  container.innerHTML = '';
  await renderIntoContainer(container, 'Note', options, { title: 'More notes' });
  await expect.element(page.getByRole('heading', { name: 'More notes' })).toBeVisible();
});

test('an unknown screen leaves the container as it was', async () => {
  await expect(renderIntoContainer(container, 'Nothing')).rejects.toThrow('Component not found');
  // The name has to be turned down before anything is drawn, or the placeholder would be gone.
  expect(container.textContent).toBe('Loading the page');
});

test('a screen whose code does not arrive says so, and can be tried again', async () => {
  startStandInApi();
  const options = { requiresBusiness: false };
  // Fails the first time and delivers the screen the second time. The host's promise fails with
  // the first, yet the page offers "Try again", whose click loads once more.
  const load = vi.fn(async () => NoteScreen).mockRejectedValueOnce(new Error('offline'));
  componentRegistry.Note = load;
  await expect(renderIntoContainer(container, 'Note', options, { title: 'Notes' })).rejects.toThrow(
    'offline',
  );
  await userEvent.click(page.getByRole('button', { name: 'Try again' }));
  await expect.element(page.getByRole('heading', { name: 'Notes' })).toBeVisible();
  await expect.element(page.getByRole('alert')).not.toBeInTheDocument();
});

test('people get out of a screen that is loading, that can not be loaded, and that is there', async () => {
  const api = startStandInApi();
  // Without its business the screen can't appear, which leads to the Refresh button further down.
  api.conditions = ['offline@getBusiness'];
  const heard = vi.fn();
  const stopListening = listenToEvents({ 'epr:unmount': heard });
  const rendered = renderIntoContainer(container, 'MobileEPR', signIn(api));
  // The promise isn't awaited yet, so the screen is still on its way and `closeAwaitedScreen`
  // raises `epr:unmount` in its place.
  eventFunctions.goBack();
  expect(heard).toHaveBeenCalledTimes(1);
  const unmount = await rendered;
  const refresh = page.getByRole('button', { name: 'Refresh' });
  await expect.element(refresh).toBeVisible();
  // The code has arrived by now but the business hasn't: the screen still counts as awaited.
  eventFunctions.goBack();
  expect(heard).toHaveBeenCalledTimes(2);
  api.conditions = [];
  await refresh.click();
  await expect.element(page.getByText('Your score')).toBeVisible();
  eventFunctions.goBack();
  // Now the screen answers for itself. Three and not four: the answer in its place has to stop as
  // soon as the screen is there.
  expect(heard).toHaveBeenCalledTimes(3);
  unmount();
  stopListening();
});

test('a screen that nothing but its own cross closes has one while it is loading and can not be loaded, too', async () => {
  const api = startStandInApi();
  const { held, release } = holdBack();
  // Keeps this call open until `release` and then breaks it off as a network error, so that one
  // test sees both the waiting and the failure.
  api.override(rest.get('authentication/relogin', () => held.then(() => HttpResponse.error())));
  const heard = vi.fn();
  onTestFinished(listenToEvents({ 'mobileTimeOff:onClose': heard }));
  const unmount = await renderIntoContainer(container, 'MobileTimeOff', signIn(api));
  const close = page.getByRole('button', { name: 'Close' });
  await close.click();
  release();
  await expect.element(page.getByRole('button', { name: 'Refresh' })).toBeVisible();
  await close.click();
  // One for the cross while loading, one for the cross beside the Refresh button.
  expect(heard).toHaveBeenCalledTimes(2);
  unmount();
});

test('a call without connection covers the screen, and a refresh brings back what was typed', async () => {
  const api = startStandInApi();
  const unmount = await renderIntoContainer(container, 'Note', signIn(api), { title: 'Notes' });
  await userEvent.fill(page.getByLabelText('Note'), 'Order more flour');
  api.conditions = ['offline'];
  await userEvent.click(page.getByRole('button', { name: 'Poll' }));

  const message = page.getByText('Please check your internet connection and try again.');
  await expect.element(message).toBeVisible();
  // Hidden, but still in the page: that is why the text is there again once the cover goes.
  await expect.element(page.getByLabelText('Note')).not.toBeVisible();
  await userEvent.click(page.getByRole('button', { name: 'Refresh' }));
  // The first refresh happens while there is still no connection, so the message has to stay.
  await expect.element(message).toBeVisible();

  api.conditions = [];
  await userEvent.click(page.getByRole('button', { name: 'Refresh' }));
  await expect.element(page.getByLabelText('Note')).toBeVisible();
  await expect.element(page.getByLabelText('Note')).toHaveValue('Order more flour');

  // A new call of the app uncovers the screen, too.
  api.conditions = ['offline'];
  await userEvent.click(page.getByRole('button', { name: 'Poll' }));
  await expect.element(message).toBeVisible();
  api.conditions = [];
  // Same session, same screen: the call only lifts the cover, and the field keeps its text.
  await renderIntoContainer(container, 'Note', signIn(api), { title: 'Notes' });
  await expect.element(page.getByLabelText('Note')).toBeVisible();
  await expect.element(page.getByLabelText('Note')).toHaveValue('Order more flour');
  unmount();
});

// Two replies that bring no business: an error status, and a success without a body.
test.each([
  { answer: 'is refused', respond: () => refuse('Down', 500) },
  { answer: 'comes empty', respond: () => new HttpResponse() },
])('a screen whose business $answer says so, and a refresh brings it', async ({ respond }) => {
  const api = startStandInApi();
  let isMended = false;
  api.override(rest.get('business/getBusiness/*', () => (isMended ? undefined : respond())));
  const unmount = await renderIntoContainer(container, 'Note', signIn(api), { title: 'Notes' });
  await expect.element(page.getByText('Something went wrong')).toBeVisible();
  isMended = true;
  await userEvent.click(page.getByRole('button', { name: 'Refresh' }));
  await expect.element(page.getByRole('heading', { name: 'Notes' })).toBeVisible();
  unmount();
});

test('after a location that does not exist, the one that the app passes next counts', async () => {
  const options = signIn(startStandInApi());
  await renderIntoContainer(container, 'Note', { ...options, locationId: 'closed' }, { title: 'Notes' });
  await expect.element(page.getByText('Something went wrong')).toBeVisible();
  // Only the location differs from the call before. The failure of the first one must not stick to
  // the session.
  const unmount = await renderIntoContainer(container, 'Note', options, { title: 'Notes' });
  await expect.element(page.getByRole('heading', { name: 'Notes' })).toBeVisible();
  unmount();
});

test('a session that ends says so, and the next one starts anew', async () => {
  const api = startStandInApi();
  await renderIntoContainer(container, 'Note', signIn(api), { title: 'Notes' });
  await userEvent.fill(page.getByLabelText('Note'), 'For my eyes only');
  api.conditions = ['401'];
  await userEvent.click(page.getByRole('button', { name: 'Poll' }));
  await expect.element(page.getByText('Your session has ended. Please sign in again.')).toBeVisible();

  api.conditions = [];
  // Somebody else signs in. The empty field below shows that the text of the person before has
  // gone with the old screen.
  const options = { ...signIn(api), sessionId: people[1]?.sessionId };
  const unmount = await renderIntoContainer(container, 'Note', options, { title: 'Notes' });
  await expect.element(page.getByLabelText('Note')).toHaveValue('');
  unmount();
});

test('an app that draws the next screen as soon as it hears that the session has ended gets it', async () => {
  const api = startStandInApi();
  const options = signIn(api);
  // Draws from within the event, while the app is still busy ending the session. `resolve` takes
  // over the promise that it is given, so `next` yields the function that takes the new screen
  // down.
  const next = new Promise<() => boolean>((resolve) => {
    const stopListening = listenToEvents({
      'global:on401'() {
        // Stops first, so that another 401 can't draw a second time.
        stopListening();
        api.conditions = [];
        resolve(renderIntoContainer(container, 'Note', options, { title: 'Next' }));
      },
    });
  });
  await renderIntoContainer(container, 'Note', options, { title: 'Notes' });
  api.conditions = ['401'];
  writePersisted('feed', { filter: 'of whoever was here' }, options.sessionId);
  await userEvent.click(page.getByRole('button', { name: 'Poll' }));
  const unmount = await next;
  await expect.element(page.getByRole('heading', { name: 'Next' })).toBeVisible();
  // Nothing of the stored filter is left, although the next screen was drawn with the very same
  // session ID.
  expect(readPersisted('feed', { filter: '' }, options.sessionId)).toEqual({});
  unmount();
});

test('a host that names no session any more finds nobody signed in', async () => {
  const api = startStandInApi();
  await renderIntoContainer(container, 'Note', signIn(api), { title: 'Notes' });
  await userEvent.fill(page.getByLabelText('Note'), 'For my eyes only');
  // Leaves out `sessionId`, and asks for no business so that the screen can appear with nobody
  // signed in.
  const unmount = await renderIntoContainer(container, 'Note', { requiresBusiness: false });
  await expect.element(page.getByLabelText('Note')).toHaveValue('');
  await userEvent.click(page.getByRole('button', { name: 'Poll' }));
  // The session of the call before must not travel along with later requests.
  expect(api.requests.at(-1)?.headers.sessionid).toBeUndefined();
  unmount();
});

test('a host that passes null for a property of a screen gets the default', async () => {
  // A default in a parameter applies to undefined only. If null came through as it is, the heading
  // would be empty.
  const unmount = await renderIntoContainer(container, 'Note', signIn(startStandInApi()), { title: null });
  await expect.element(page.getByRole('heading', { name: 'Untitled' })).toBeVisible();
  unmount();
});

test('a host that passes null for its options finds nobody signed in', async () => {
  await renderIntoContainer(container, 'Note', signIn(startStandInApi()), { title: 'Notes' });
  const unmount = await renderIntoContainer(container, 'Note', null, null);
  // Without options a business is required by default, and nobody is signed in to load one. Hence
  // this message and not the screen.
  await expect.element(page.getByText('Your session has ended. Please sign in again.')).toBeVisible();
  unmount();
});

test('the last call wins, also when the code of an earlier one arrives later', async () => {
  const api = startStandInApi();
  // Does nothing until the loader below has run and put the real `resolve` in its place.
  let arrive = () => {};
  componentRegistry.Slow = () =>
    new Promise((resolve) => {
      arrive = () => resolve(NoteScreen);
    });
  const early = renderIntoContainer(container, 'Slow', signIn(api), { title: 'Early' });
  const options = { ...signIn(api), sessionId: people[1]?.sessionId };
  const unmount = await renderIntoContainer(container, 'Note', options, { title: 'Late' });
  arrive();
  // Waits until the late arrival has been dealt with. Without this, the heading could be checked
  // before "Early" had its chance to replace it.
  await early;
  await expect.element(page.getByRole('heading', { name: 'Late' })).toBeVisible();
  unmount();
});

/**
 * Two ways to fail: the first throws while React renders, the second draws nothing and reports an
 * error through the app context once it is mounted.
 */
const failures: Record<string, () => null> = {
  'a crash': () => {
    throw new Error('Broken on purpose');
  },
  'an error that covers the screen': () => {
    const { setAppError } = useAppContext();
    useEffect(() => setAppError('No devices'), [setAppError]);
    return null;
  },
};

const WayOut = () => <button type="button">Close</button>;

test.each(Object.keys(failures))(
  'after %s people can leave, and the next screen starts anew',
  async (failure) => {
    const api = startStandInApi();
    // `expect.unreachable()` throws, which also rules out undefined for the type.
    const Failing = failures[failure] ?? expect.unreachable();
    // The cross hangs on the component itself, where the app can find it even if the component
    // can't be drawn.
    componentRegistry.Failing = async () => Object.assign(Failing, { WayOut });
    // React logs a crash while rendering, which is expected here.
    vi.spyOn(console, 'error').mockImplementation(() => {});
    await renderIntoContainer(container, 'Failing', signIn(api));
    await expect.element(page.getByRole('alert')).toBeVisible();
    await expect.element(page.getByRole('button', { name: 'Close' })).toBeVisible();
    const unmount = await renderIntoContainer(container, 'Note', signIn(api), { title: 'Notes' });
    await expect.element(page.getByRole('heading', { name: 'Notes' })).toBeVisible();
    unmount();
  },
);

test('whoever has signed in on the page gets the next screen with its business', async () => {
  const api = startStandInApi();
  // Starts with nobody signed in and no business. The button then sets the session from within the
  // page, before the host names the same one.
  await renderIntoContainer(container, 'Note', { requiresBusiness: false }, { title: 'Notes' });
  await userEvent.click(page.getByRole('button', { name: 'Sign in' }));
  const options = { ...signIn(api), sessionId: people[1]?.sessionId };
  const unmount = await renderIntoContainer(container, 'Note', options, { title: 'More notes' });
  // The business has to be loaded now, although the first call did without it.
  await expect.element(page.getByText('loc-rhein Monday true false')).toBeVisible();
  unmount();
});

test('a second call updates the screen in place', async () => {
  const api = startStandInApi();
  await renderIntoContainer(container, 'Note', signIn(api), { title: 'Notes' });
  await userEvent.fill(page.getByLabelText('Note'), 'Order more flour');
  const requestsBefore = api.requests.length;
  const unmount = await renderIntoContainer(container, 'Note', signIn(api), { title: 'More notes' });
  await expect.element(page.getByRole('heading', { name: 'More notes' })).toBeVisible();
  await expect.element(page.getByLabelText('Note')).toHaveValue('Order more flour');
  // With the same session and location, an update has nothing to ask the server again.
  expect(api.requests.length).toBe(requestsBefore);
  unmount();
});

test('a call with the session that another web view has heard of updates the screen in place, too', async () => {
  const api = startStandInApi();
  const options = signIn(api);
  await renderIntoContainer(container, 'Note', options, { title: 'Notes' });
  await userEvent.fill(page.getByLabelText('Note'), 'Order more flour');
  // Two renewals in a row: the screen still runs with the first ID while the host passes the
  // third. The app has to follow both steps to see that they are one session, or it would start
  // anew and lose the text.
  await keepRenewal(options.sessionId ?? '', 'renewed');
  await keepRenewal('renewed', 'renewed again');
  const passed = { ...options, sessionId: 'renewed again' };
  const unmount = await renderIntoContainer(container, 'Note', passed, { title: 'More notes' });
  await expect.element(page.getByLabelText('Note')).toHaveValue('Order more flour');
  await userEvent.click(page.getByRole('button', { name: 'Poll' }));
  // Keeping the screen isn't enough: later requests have to carry the newest ID.
  await expect.poll(() => api.requests.at(-1)?.headers.sessionid).toBe('renewed again');
  unmount();
});

test('taking a screen down leaves no listener and no timer', async () => {
  const api = startStandInApi();
  const open = new Set<unknown>();
  // Has to be a `function`, as it needs the `this` of the call. It then goes to the method of the
  // prototype, because calling `document.addEventListener` would lead straight back into the spy.
  const add = vi.spyOn(document, 'addEventListener').mockImplementation(function add(
    this: Document,
    name,
    listener,
    options,
  ) {
    const { signal } = (options ?? {}) as AddEventListenerOptions;
    // The events of the bridge have a colon in their names, as in `global:back`. Others, such as
    // `click`, are left out.
    if (name.includes(':')) open.add(listener);
    // Only listeners that end through a signal leave the set. One taken away with
    // `removeEventListener` would still count as open.
    signal?.addEventListener('abort', () => open.delete(listener));
    EventTarget.prototype.addEventListener.call(this, name, listener, options);
  });
  const unmount = await renderIntoContainer(container, 'Note', signIn(api), { title: 'Notes' });
  await expect.element(page.getByText('loc-rhein Monday true false')).toBeVisible();
  // Without this, the zero below would also hold if no listener had ever been noted.
  expect(open.size).toBeGreaterThan(0);
  unmount();
  expect(open.size).toBe(0);
  add.mockRestore();
});

test('Hebrew turns the page from right to left, for good', async () => {
  const options = { needsSwitches: false, requiresBusiness: false };
  await renderIntoContainer(container, 'Note', { ...options, locale: 'he_IL' }, { title: 'Notes' });
  const unmount = await renderIntoContainer(container, 'Note', { ...options, locale: 'en' });
  // The language follows the second call, while the direction stays as the first has set it.
  expect(document.body.dir).toBe('rtl');
  expect(document.body.lang).toBe('en');
  unmount();
});
