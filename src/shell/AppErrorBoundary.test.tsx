/*
 * Takes a rendered app through lost and failing calls, and checks what gets covered, what stays
 * readable and what brings the screen back. Small components make the calls: some swallow the
 * failure, some report it with `useAppErrorWhile`, some go through the store. `api.conditions`
 * decides how the test server answers. A test lets the calls of the start finish before it changes
 * the conditions, or sets them in the last argument of `renderInApp`, so that the start fails too.
 * They are cleared before whatever should bring recovery, since a new try would otherwise fail
 * again.
 */
import Dialog from '@mui/material/Dialog';
import { createApi } from '@reduxjs/toolkit/query/react';
import { useCallback, useEffect, useState } from 'react';
import { expect, test } from 'vitest';
import { page, userEvent } from 'vitest/browser';
import { renderInApp } from '../../dev/api/renderInApp';
import { allAnswered } from '../../dev/api/testApi';
import { dispatchIntegrationEvent } from '../core/bridge/bridge';
import { useLoad } from '../core/rest/useLoad';
import { useAppContext } from '../core/session/AppContext';
import { useAppErrorWhile } from '../core/session/useAppErrorWhile';
import { appBaseQuery } from '../core/store/appBaseQuery';
import { joinStore } from '../core/store/joinStore';
import { useSwitches } from '../core/switches/useSwitches';
import { ConnectionNotice } from '../ui/feedback/ConnectionNotice';
import { ErrorView } from '../ui/feedback/ErrorView';
import { useUnmountAwareForm } from '../ui/forms/useUnmountAwareForm';

const offline = page.getByText('Please check your internet connection and try again.');
const refresh = page.getByRole('button', { name: 'Refresh' });

/**
 * The failure is swallowed here, so whatever shows after a click comes from the app around the
 * button. Both kinds ask for the same path and differ just in the client that they use.
 */
function Poll({ isQuiet = false }) {
  const { api, quietApi } = useAppContext();
  const poll = () => (isQuiet ? quietApi : api).get('v1/newsfeed').catch(() => {});
  return (
    <button type="button" onClick={poll}>
      {isQuiet ? 'Poll quietly' : 'Poll'}
    </button>
  );
}

test('an error covers an open dialog, and both come back as they were', async () => {
  const { api } = await renderInApp(
    <Dialog open>
      <input aria-label="Note" />
      <Poll />
    </Dialog>,
  );
  // This input isn't registered with a form, so the text in it doesn't keep the screen from being
  // covered, unlike in `NoteForm`.
  await userEvent.fill(page.getByLabelText('Note'), 'Order more flour');
  // A call of the start that is still under way would be lost as well, and could cover the screen
  // without the click.
  await allAnswered(api);
  api.conditions = ['offline'];
  await userEvent.click(page.getByRole('button', { name: 'Poll' }));
  await expect.element(offline).toBeVisible();
  await expect.element(page.getByLabelText('Note')).not.toBeVisible();

  api.conditions = [];
  await userEvent.click(refresh);
  await expect.element(page.getByLabelText('Note')).toBeVisible();
  // The input is uncontrolled, so its text lives in the DOM alone. Had the cover unmounted it, a
  // new and empty one would be here.
  await expect.element(page.getByLabelText('Note')).toHaveValue('Order more flour');
});

test('content stays readable below a notice, which goes when a call succeeds again', async () => {
  const { api } = await renderInApp(
    <>
      <ConnectionNotice />
      <p>Bread of the day</p>
      <Poll />
      <Poll isQuiet />
    </>,
  );
  await expect.element(page.getByText('Bread of the day')).toBeVisible();
  await allAnswered(api);
  api.conditions = ['offline'];
  // The same loss twice: the quiet call brings no message, the loud one does. The notice then
  // takes the place of the cover, so the bread stays visible.
  await userEvent.click(page.getByRole('button', { name: 'Poll quietly' }));
  await expect.element(offline).not.toBeInTheDocument();
  // Names match by substring, so without `exact` this would also find "Poll quietly".
  await userEvent.click(page.getByRole('button', { name: 'Poll', exact: true }));
  await expect.element(offline).toBeVisible();
  await expect.element(page.getByText('Bread of the day')).toBeVisible();
  api.conditions = [];
  // A success counts also when the call is quiet, and nobody has to press a refresh button for the
  // notice to go.
  await userEvent.click(page.getByRole('button', { name: 'Poll quietly' }));
  await expect.element(offline).not.toBeInTheDocument();
});

/** Sooner than the page would try again without any news. */
const AT_ONCE = { timeout: 2500 };

test('a lost screen is back with the signal', async () => {
  const { api } = await renderInApp(<Poll />);
  await allAnswered(api);
  api.conditions = ['offline'];
  await userEvent.click(page.getByRole('button', { name: 'Poll' }));
  await expect.element(offline).toBeVisible();
  api.conditions = [];
  dispatchEvent(new Event('online'));
  await expect.element(offline, AT_ONCE).not.toBeInTheDocument();
});

test("a covered screen comes back at the app's own refresh", async () => {
  const { api } = await renderInApp(<Poll />, 'luis', {}, ({ conditions }) => void conditions.push('500'));
  // The refresh of the app is ignored while no message with a button shows, so the event must not
  // be sent before this.
  await expect.element(refresh).toBeVisible();
  api.conditions = [];
  dispatchIntegrationEvent('global:reload');
  await expect.element(page.getByRole('button', { name: 'Poll' })).toBeVisible();
});

test('a screen that the phone has slept through comes when somebody looks at it', async () => {
  const { api } = await renderInApp(
    <Poll />,
    'luis',
    {},
    ({ conditions }) => void conditions.push('offline'),
  );
  await expect.element(offline).toBeVisible();
  api.conditions = [];
  // `waitToRetry` takes this event as news only while `document.hidden` is false, as it is for a
  // page in view.
  document.dispatchEvent(new Event('visibilitychange'));
  await expect.element(page.getByRole('button', { name: 'Poll' }), AT_ONCE).toBeVisible();
});

function NoteForm() {
  const { register } = useUnmountAwareForm({ defaultValues: { note: '' } });
  return (
    <>
      <input aria-label="Note" {...register('note')} />
      <Poll />
    </>
  );
}

// Two rounds with the same lost call: with the field empty the form is covered, with text in it
// the message shows beside the form.
test('a form is covered only while nothing is in it', async () => {
  const { api } = await renderInApp(<NoteForm />);
  const note = page.getByLabelText('Note');
  await allAnswered(api);
  api.conditions = ['offline'];
  await userEvent.click(page.getByRole('button', { name: 'Poll' }));
  await expect.element(note).not.toBeVisible();
  api.conditions = [];
  await userEvent.click(refresh);

  await userEvent.fill(note, 'Order more flour');
  api.conditions = ['offline'];
  await userEvent.click(page.getByRole('button', { name: 'Poll' }));
  await expect.element(page.getByRole('alert')).toHaveTextContent('Please check your internet connection');
  await expect.element(note).toBeVisible();
  // Somebody who empties the field may only begin anew.
  await userEvent.clear(note);
  // The conditions are still offline, so this call is lost too, now with an empty field.
  await userEvent.click(page.getByRole('button', { name: 'Poll' }));
  // Without this wait, the next check could pass before the failure has arrived.
  await allAnswered(api);
  await expect.element(note).toBeVisible();
});

/**
 * Keeps the outcome of its call as the text of the label, so `getByLabelText('loaded')` finds the
 * input after a success and not before.
 */
function Devices({ isQuiet = false }) {
  const { api: loudApi, quietApi } = useAppContext();
  const api = isQuiet ? quietApi : loudApi;
  const [state, setState] = useState<'loading' | 'failed' | 'loaded'>('loading');
  // The function stays the same while `api` does. A new one on each render would make the effect
  // below ask again. It resolves after a failure too, and leaves the outcome in `state`.
  const load = useCallback(
    () =>
      api.get('business/switches').then(
        () => setState('loaded'),
        () => setState('failed'),
      ),
    [api],
  );
  useEffect(() => void load(), [load]);
  // This reports the failure even if the call was quiet, and hands over `load` as the way to try
  // again.
  useAppErrorWhile(state === 'failed', load);
  return (
    <label>
      {state}
      <input />
    </label>
  );
}

const menuApi = createApi({
  reducerPath: 'menuApi',
  baseQuery: appBaseQuery,
  endpoints: (build) => ({ getMenu: build.query<unknown, void>({ query: () => 'v1/newsfeed' }) }),
});
// The hook in `Menu` needs the reducer and middleware of this api in the store, so it joins before
// a test renders.
joinStore(menuApi);

/** A screen as docs/failures.md advises to build it. */
function Menu({ isNeeded }: { isNeeded: boolean }) {
  const { refetch, isError } = menuApi.useGetMenuQuery();
  // With `isNeeded` false, the failure goes no further than the text of the button.
  useAppErrorWhile(isError && isNeeded, refetch);
  return (
    <button type="button" onClick={refetch}>
      {isError ? 'No menu' : 'Menu'}
    </button>
  );
}

test.each([{ hasNotice: true }, { hasNotice: false }])(
  'a lost call of the store covers nothing, whether or not there is a notice to say so: $hasNotice',
  async ({ hasNotice }) => {
    const { api } = await renderInApp(
      <>
        {hasNotice && <ConnectionNotice />}
        <Menu isNeeded={false} />
      </>,
    );
    await userEvent.click(page.getByText('Menu'));
    await allAnswered(api);
    api.conditions = ['offline'];
    await userEvent.click(page.getByText('Menu'));
    await expect.element(page.getByText('No menu')).toBeVisible();
    // One check serves both rows: the notice holds the message once, and without a notice there
    // must be none, not even on a cover.
    await expect.poll(() => offline.elements().length).toBe(hasNotice ? 1 : 0);

    api.conditions = [];
    await userEvent.click(page.getByText('No menu'));
    // Text matches by substring and ignores case, so a plain 'Menu' would also find "No menu".
    await expect.element(page.getByText('Menu', { exact: true })).toBeVisible();
    await expect.element(offline).not.toBeInTheDocument();
  },
);

test('a phone that says too early that the signal is back covers nothing', async () => {
  const { api } = await renderInApp(<Menu isNeeded={false} />);
  await allAnswered(api);
  api.conditions = ['offline'];
  await userEvent.click(page.getByText('Menu'));
  await expect.element(page.getByText('No menu')).toBeVisible();
  // The count proves that the event has led to a new call. Otherwise the last check could pass on
  // the state from before it.
  const before = api.requests.length;
  dispatchEvent(new Event('online'));
  await expect.poll(() => api.requests.length).toBeGreaterThan(before);
  await allAnswered(api);
  await expect.element(page.getByText('No menu')).toBeVisible();
});

test('a screen that needs a lost call of the store asks for the connection, and comes with it', async () => {
  const { api } = await renderInApp(<Menu isNeeded />, 'luis', {}, ({ conditions }) => {
    conditions.push('offline@newsfeed');
  });
  await expect.element(offline).toBeVisible();
  api.conditions = [];
  await userEvent.click(refresh);
  await expect.element(page.getByText('Menu', { exact: true })).toBeVisible();
});

const Switches = () => <p>{useSwitches().isLoaded ? 'Switches' : 'No switches'}</p>;

test('lost switches cover nothing, and come once any call is answered', async () => {
  const { api } = await renderInApp(
    <>
      <Switches />
      <Poll isQuiet />
    </>,
    'luis',
    {},
    ({ conditions }) => void conditions.push('offline@switches'),
  );
  // The switches may be asked for after the first calls are answered, so wait for the request
  // itself before waiting for its answer.
  await expect.poll(() => api.requests.some(({ path }) => path.includes('switches'))).toBe(true);
  await allAnswered(api);
  await expect.element(page.getByText('No switches')).toBeVisible();
  api.conditions = [];
  // This asks for the newsfeed, not for the switches: its answer is the sign that they can be had
  // again.
  await userEvent.click(page.getByRole('button'));
  await expect.element(page.getByText('Switches', { exact: true })).toBeVisible();
});

test('data that a quiet call has lost are there with the signal', async () => {
  const { api } = await renderInApp(<Devices isQuiet />, 'luis', {}, ({ conditions }) => {
    conditions.push('offline@switches');
  });
  // The call is quiet, but `Devices` reports its failed state itself, so the message shows.
  await expect.element(offline).toBeVisible();
  api.conditions = [];
  dispatchEvent(new Event('online'));
  await expect.element(page.getByLabelText('loaded')).toBeVisible();
});

/**
 * Reports nothing to the app state itself: it draws its own `ErrorView` and gives it `reload`.
 */
function Lunch() {
  const { quietApi } = useAppContext();
  const { data, hasFailed, reload } = useLoad(useCallback(() => quietApi.get('v1/newsfeed'), [quietApi]));
  return hasFailed ? <ErrorView message="No lunch" reload={reload} /> : Boolean(data) && 'Lunch';
}

test('whatever says that it has failed looks for the signal, also without a session, and comes with it', async () => {
  const withoutSession = { sessionId: '', needsSession: false, requiresBusiness: false };
  const { api } = await renderInApp(<Lunch />, 'luis', withoutSession, ({ conditions }) => {
    conditions.push('offline');
  });
  await expect.element(page.getByText('No lunch')).toBeVisible();
  // No event and no click follow: the page has to find out by itself that the connection is back.
  api.conditions = [];
  await expect.element(page.getByText('Lunch', { exact: true })).toBeVisible();
});

test('a screen that can’t do without its data says so until a refresh brings them', async () => {
  // With `needsSwitches` false, the shell puts no loader of switches around the screen, which
  // leaves the call to `Devices`.
  const { api } = await renderInApp(<Devices />, 'luis', { needsSwitches: false }, (api) => {
    api.conditions = ['500@switches'];
  });
  const message = page.getByText('Something went wrong. Please try again.');
  await expect.element(message).toBeVisible();
  await userEvent.click(refresh);
  // The refresh has to fail first, or the check would see the message from before the click.
  await allAnswered(api);
  await expect.element(message).toBeVisible();
  api.conditions = [];
  await userEvent.click(refresh);
  await expect.element(page.getByLabelText('loaded')).toBeVisible();
});
