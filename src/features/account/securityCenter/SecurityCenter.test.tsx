import { HttpResponse } from 'msw';
import { expect, onTestFinished, test, vi } from 'vitest';
import { page } from 'vitest/browser';
import { renderInApp } from '../../../../dev/api/renderInApp';
import { refuse, rest } from '../../../../dev/api/rest';
import type { StandInApi } from '../../../../dev/api/standInApi';
import type { Person } from '../../../../dev/records/people';
import { listenToEvents, dispatchIntegrationEvent as raise } from '../../../core/bridge/bridge';
import { SecurityCenter } from './SecurityCenter';

/** A message goes by itself after five seconds: one that is taken away has gone before that. */
const SOON = { timeout: 3000 };

/**
 * The match is exact because "Delete" would otherwise find "Delete Tavrin profile" as well.
 */
const button = (name: string) => page.getByRole('button', { name, exact: true });

/**
 * Changes that the first load must meet belong in prepare; what is changed through the returned
 * api counts for later calls.
 */
async function openSecurityCenter(prepare: (api: StandInApi) => void, userName = 'luis') {
  const signOuts: string[] = [];
  // The listener is taken off when the test ends, so a sign-out in one test isn't counted in the
  // next.
  onTestFinished(listenToEvents({ 'global:logout': () => signOuts.push('signed out') }));
  const { api } = await renderInApp(<SecurityCenter />, userName, {}, prepare);
  return { api, signOuts };
}

// The first row changes nothing, so it shows what the default person may do; each other row
// changes one thing that takes the password button away.
test.each<{ person: Partial<Person>; method: string; offered: string[] }>([
  { person: {}, method: 'Password', offered: ['Change password'] },
  { person: { profile: { isProfileEmployeeOwned: false } }, method: 'Password', offered: [] },
  { person: { permissionNames: ['tavrin.readonly'] }, method: 'Password', offered: [] },
  { person: { idpType: 'Apple' }, method: 'Apple sign-in', offered: ['Disconnect'] },
])('$person signs in with: $method, and may: $offered', async ({ person, method, offered }) => {
  // The person at index 1 has to be the one signed in by default. Object.assign is shallow: a
  // profile given here replaces the former one as a whole.
  await openSecurityCenter(({ records }) => Object.assign(records.people[1] ?? {}, person));
  await expect.element(page.getByText(method, { exact: true })).toBeVisible();
  // Counting elements doesn't wait, so the line above first waits until the page has been drawn.
  const shown = ['Change password', 'Disconnect'].filter((name) => button(name).elements().length);
  expect(shown).toEqual(offered);
});

test('a linked sign-in that does not load is asked for once, and again by whoever refreshes', async () => {
  const { api } = await openSecurityCenter((starting) => {
    starting.conditions = ['500@activeSocialLogin'];
  });
  await expect.element(button('Refresh')).toBeVisible();
  // The answer without a record leaves the person with a password, so the button for changing it
  // is the sign that the page came in.
  api.override(rest.get('authentication/user/activeSocialLogin', () => HttpResponse.json({ record: null })));
  api.conditions = [];
  await button('Refresh').click();
  await expect.element(button('Change password')).toBeVisible();
  // One call that failed and one from Refresh. A third would mean that something asks again by
  // itself.
  expect(api.requests.filter(({ path }) => path.endsWith('activeSocialLogin'))).toHaveLength(2);
});

test('whoever has no profile of their own does not wait for it for good', async () => {
  await openSecurityCenter(({ records }) =>
    Object.assign(records.people[1] ?? {}, { profile: { tavrinProfileId: null } }),
  );
  // Without the profile's id the devices are not asked for, so the error has to come from the
  // missing id, not from a failed call.
  await expect.element(button('Refresh')).toBeVisible();
});

async function writeNewPassword() {
  await button('Change password').click();
  await page.getByPlaceholder('Current password').fill('croissant');
  // The match is exact because "New password" is also found in "Repeat new password", whatever the
  // case.
  await page.getByPlaceholder('New password', { exact: true }).fill('Croissant1');
  await page.getByPlaceholder('Repeat new password').fill('Croissant1');
}

// A bare code gets the general message, while a sentence from the server is shown as it is.
test.each([
  { errorString: 'PasswordUsedBefore', shown: "We couldn't change your password" },
  { errorString: 'You have used it before.', shown: 'You have used it before.' },
])(
  'a new password that is refused with "$errorString" is answered by "$shown"',
  async ({ errorString, shown }) => {
    const { api } = await openSecurityCenter(() => {});
    await writeNewPassword();
    api.override(rest.post('user/changePassword', () => refuse(errorString, 400)));
    await button('Continue').click();
    await expect.element(page.getByText(shown)).toBeVisible();
  },
);

test('whoever gets no answer about a new password is not told that the old one stays', async () => {
  const { api } = await openSecurityCenter(() => {});
  await writeNewPassword();
  api.conditions = ['lost@changePassword'];
  await button('Continue').click();
  await expect.element(page.getByText('Please check your internet connection')).toBeVisible();
  // This look doesn't wait; the connection message above shows that the failure has been dealt
  // with.
  expect(page.getByText("We couldn't change your password").query()).toBeNull();
  api.conditions = [];
  await button('Continue').click();
  // The second try is answered, but the first may have gone through unheard, so the message leaves
  // open which password counts.
  await expect.element(page.getByText('Your new one may be in use already.')).toBeVisible();
});

test('whoever cuts off Google is signed out, but not when that fails', async () => {
  const { api, signOuts } = await openSecurityCenter(() => {}, 'noa');
  api.conditions = ['500@unlinkSocialLogin'];
  // The page and the dialog both have a button of this name, so the second click looks inside the
  // dialog only.
  const disconnect = async () => {
    await button('Disconnect').click();
    await page.getByRole('dialog').getByRole('button', { name: 'Disconnect' }).click();
  };
  await disconnect();
  await expect.element(page.getByText('Something went wrong')).toBeVisible();
  expect(signOuts).toEqual([]);
  api.conditions = [];
  await disconnect();
  await expect.poll(() => signOuts).toEqual(['signed out']);
  // The sections stay away after a success, as the loader remains until the host acts.
  await expect.element(page.getByText('Your devices')).not.toBeInTheDocument();
});

test('an answer that does not say whether an account may go blames no employer', async () => {
  const { api } = await openSecurityCenter(() => {});
  // An empty answer is neither a yes nor a no, so the general failure is expected and not the
  // refusal.
  api.override(rest.post('user/triggerDeletionFlow', () => HttpResponse.json({})));
  await button('Delete').click();
  await button('Delete Tavrin profile').click();
  await expect.element(page.getByText("We couldn't delete your account")).toBeVisible();
});

test('an account without an e-mail address goes without a code, and Back signs nobody out', async () => {
  const { api, signOuts } = await openSecurityCenter(({ records }) => {
    records.security.deletion = { canDeleteAccount: false, isEmailPresent: false };
  });
  const tryToDelete = async () => {
    await button('Delete').click();
    await button('Delete Tavrin profile').click();
  };
  await tryToDelete();
  await expect.element(page.getByText("Your profile can't be deleted yet")).toBeVisible();
  await button('Close').click();
  // A refusal has to stop before the deletion itself is sent.
  expect(api.requests.some(({ method }) => method === 'DELETE')).toBe(false);

  api.records.security.deletion.canDeleteAccount = true;
  // The first DELETE pops the refusal. The second finds the list empty and returns undefined, upon
  // which msw passes the request on to the next handler that matches.
  const refusals = [refuse('Busy', 500)];
  api.override(rest.delete('user/', () => refusals.pop()));
  await tryToDelete();
  await expect.element(page.getByText("We couldn't delete your account")).toBeVisible();
  // The dialog is still open after the failure, so one click is enough to try again.
  await button('Delete Tavrin profile').click();
  await expect.element(page.getByText('Your Tavrin profile has been deleted')).toBeVisible();
  await expect.element(page.getByText("We couldn't delete your account"), SOON).not.toBeInTheDocument();
  expect(api.requests.some(({ method }) => method === 'DELETE')).toBe(true);
  // Back after the deletion returns to the page and must not raise a sign-out.
  raise('global:back');
  await expect.element(button('Delete')).toBeVisible();
  expect(signOuts).toEqual([]);
});

test('two quick taps delete nothing', async () => {
  await openSecurityCenter(() => {});
  await expect.element(button('Delete')).toBeVisible();
  // Only the interval functions are faked, so timeouts keep running. The page is loaded before
  // this, with real timers.
  vi.useFakeTimers({ toFake: ['setInterval', 'clearInterval'] });
  onTestFinished(() => void vi.useRealTimers());
  await button('Delete').click();
  // The button starts disabled, so the second of two quick taps has no effect; a second later it
  // can be used.
  await expect.element(button('Delete Tavrin profile')).toBeDisabled();
  vi.advanceTimersByTime(1000);
  await expect.element(button('Delete Tavrin profile')).toBeEnabled();
});

test('whoever goes back while the server is asked keeps the account', async () => {
  const { api } = await openSecurityCenter(({ records }) => {
    records.security.deletion = { canDeleteAccount: true, isEmailPresent: false };
  });
  // Called at the end of the handler, it lets the test wait until Back has been handled and the
  // dialog has gone.
  const answer = vi.fn();
  api.override(
    rest.post('user/triggerDeletionFlow', async () => {
      raise('global:back');
      await expect.element(button('Delete Tavrin profile')).not.toBeInTheDocument();
      answer();
    }),
  );
  await button('Delete').click();
  await button('Delete Tavrin profile').click();
  await expect.poll(() => answer).toHaveBeenCalled();
  await button('Delete').click();
  await expect.element(button('Delete Tavrin profile')).toBeVisible();
  // The server would have allowed the deletion without a code, so only going back can have kept
  // the DELETE from being sent.
  expect(api.requests.some(({ method }) => method === 'DELETE')).toBe(false);
});

test('whoever goes back while the account goes is told that it has gone', async () => {
  const { api } = await openSecurityCenter(({ records }) => {
    records.security.deletion = { canDeleteAccount: true, isEmailPresent: false };
  });
  api.override(
    rest.delete('user/', async () => {
      // Here Back comes when the DELETE is already on its way. The handler returns nothing, so the
      // request goes on to the next handler, and the outcome still has to be told.
      raise('global:back');
      await expect.element(button('Delete Tavrin profile')).not.toBeInTheDocument();
    }),
  );
  await button('Delete').click();
  await button('Delete Tavrin profile').click();
  await expect.element(page.getByText('Your Tavrin profile has been deleted')).toBeVisible();
});

test('the devices stay in sight when one cannot be removed', async () => {
  const { api } = await openSecurityCenter(() => {});
  await page.getByRole('button', { name: 'Details' }).first().click();
  api.conditions = ['offline'];
  await button('Remove').click();
  await expect.element(page.getByText("couldn't remove")).toBeVisible();
  api.conditions = [];
  // The same button is used again, which proves that the open row outlived the failure.
  await button('Remove').click();
  await expect.element(page.getByText('Device removed')).toBeVisible();
  await expect.element(page.getByText("couldn't remove"), SOON).not.toBeInTheDocument();
});
