import { HttpResponse } from 'msw';
import { expect, test, vi } from 'vitest';
import { page, userEvent } from 'vitest/browser';
import { comeBackAfter } from '../../../../dev/api/comeBackAfter';
import { renderInApp } from '../../../../dev/api/renderInApp';
import { rest } from '../../../../dev/api/rest';
import type { StandInApi } from '../../../../dev/api/standInApi';
import { openLoginApp } from '../../../../dev/features/login/openLoginApp';
import { dispatchIntegrationEvent } from '../../../core/bridge/bridge';
import type { TavrinProfile } from '../../../core/session/sessionRecords';
import { loginScreens } from '../screens';

const ADDRESS = 'jonas@new.example';
const heading = page.getByText('Share your information with Stream');
/**
 * Matches the whole name, so a button that merely contains the word isn't pressed by mistake.
 */
const press = (name: string) => page.getByRole('button', { name, exact: true }).click();

const isPageSeen = () =>
  document.getElementById('instant-pay-connect-page')?.checkVisibility({ opacityProperty: true });

/** Jonas is asked for a code before he may change his address. */
async function changeEmail() {
  // Ends with the question for the code open and nothing typed, so each test decides whether to
  // close it, step back or enter the code.
  await press('Edit: Email');
  await userEvent.fill(page.getByTestId('email'), ADDRESS);
  await press('Update');
  await expect.element(page.getByText('To change your email, enter the code')).toBeVisible();
}

async function openEmbedded(userName: string, profile: TavrinProfile = {}) {
  const [next, cancel] = [vi.fn(), vi.fn()];
  const ConnectPage = await loginScreens.RereruzIdaConnectPage();
  // May be null in a profile, whereas the page's prop gets undefined in that case.
  const { emailVerificationStatus } = profile;
  const { api, session } = await renderInApp(
    <ConnectPage
      workerEngagementInfo={{ emailVerificationStatus: emailVerificationStatus ?? undefined }}
      next={next}
      cancel={cancel}
    />,
    userName,
    {},
    ({ records }) => {
      records.captcha.isCaptchaEnabled = false;
      // `Object.assign` is shallow: the given profile replaces the person's whole `profile`, by
      // default with an empty one, and isn't merged into it.
      Object.assign(findPerson({ records }, userName), { profile });
    },
  );
  return { api, session, next, cancel };
}

/**
 * Gives the record itself and not a copy, which is why assigning to the result changes what the
 * server knows. An unknown name gives a fresh empty object, so a misspelt one changes nothing and
 * raises no error.
 */
const findPerson = ({ records }: Pick<StandInApi, 'records'>, userName: string) =>
  records.people.find((person) => person.userName === userName) ?? {};

test('within another screen, a new address is proved by a code and a link, and the page then waits', async () => {
  const { api, session, next, cancel } = await openEmbedded('jonas');
  await press('Edit: Email');
  await expect.element(page.getByTestId('email')).toBeVisible();
  // While the address is being edited the page stays in the document but can't be seen.
  // `isPageSeen` takes opacity into account, so a page that is merely transparent counts as
  // hidden.
  await expect.poll(isPageSeen).toBe(false);
  await press('Close');
  await expect.poll(isPageSeen).toBe(true);

  await changeEmail();
  await press('Close');
  // Closing the question for the code gives up the change, and the old address is still shown.
  await expect.element(page.getByText('jonas@harborlane.example')).toBeVisible();
  // The code has changed the address on the server, also when the next call gets lost.
  api.conditions = ['offline@relogin'];
  await changeEmail();
  api.conditions = [];
  await userEvent.type(page.getByLabelText('1/6'), '123456');
  await expect.element(page.getByTestId('email')).toHaveValue(ADDRESS);

  // Plays the part of the link in the mail: the new profile has the address as its own `email`,
  // with nothing pending any more.
  Object.assign(findPerson(api, 'jonas'), { profile: { email: ADDRESS } });
  // Reads the state anew for each poll; a profile fetched once would stay as it was.
  const findStatus = () => session.getState().profile?.tavrinProfileApi?.emailVerificationStatus;
  // Nothing in the test triggers this change. The page has to learn of it by itself, hence the
  // long timeout.
  await expect.poll(findStatus, { timeout: 30_000 }).toBe('EmailVerified');
  await expect.element(page.getByTestId('verify-email')).toBeVisible();
  // Proving an address isn't agreeing: neither callback may have run, as the worker still has to
  // decide.
  expect([next, cancel].flatMap(({ mock }) => mock.calls)).toEqual([]);
});

test('the screen around it hears whether the worker agrees', async () => {
  // The state is filled in up front, so that no missing field keeps the worker from agreeing.
  const { next, cancel } = await openEmbedded('luis', { state: 'TX' });
  await page.getByRole('checkbox').click();
  // A double click must still reach `next` only once.
  await page.getByRole('button', { name: 'Agree and go to Stream' }).dblClick();
  await expect.poll(() => next).toHaveBeenCalledOnce();
  await press('Not now');
  await expect.poll(() => cancel).toHaveBeenCalledOnce();
});

test('a worker without an address adds one first: the code would go nowhere', async () => {
  await openEmbedded('luis', { email: '', state: 'TX' });
  await page.getByRole('checkbox').click();
  await expect.element(page.getByText('Please add this to continue.')).toBeVisible();
  // The tick alone isn't enough; a missing required field keeps the button disabled.
  await expect.element(page.getByRole('button', { name: 'Agree and go to Stream' })).toBeDisabled();
});

test('a worker who moves to a country without states can agree, and one in another has to choose theirs', async () => {
  const { next } = await openEmbedded('luis', { country: 'CA', state: 'ON' });
  await press('Edit: Country');
  const update = page.getByRole('button', { name: 'Update', exact: true });
  const choose = async (field: string, option: string) => {
    await page.getByRole('combobox', { name: field }).click();
    await page.getByRole('option', { name: option }).click();
  };
  await choose('Country', 'United States');
  // The Canadian province from before doesn't count as a state here, so the form waits for a new
  // choice.
  await expect.element(update).toBeDisabled();
  await choose('State', 'Texas');
  await expect.element(update).toBeEnabled();
  // No state has to be chosen for this country, so the form can be sent and the agreement given
  // without one.
  await choose('Country', 'Singapore');
  await update.click();
  await page.getByRole('checkbox').click();
  await press('Agree and go to Stream');
  await expect.poll(() => next).toHaveBeenCalledOnce();
});

test('whoever has confirmed a bank account is asked again when they come back to another one', async () => {
  const { api } = await openEmbedded('luis', { state: 'TX' });
  const agree = page.getByRole('button', { name: 'Agree and go to Stream' });
  await page.getByRole('checkbox').click();
  await expect.element(agree).toBeEnabled();
  const another = { bankName: 'Harbor Savings', maskedBankAccountInformation: '•••• 7777' };
  api.override(rest.get('tavrinpay/userConsentDetails', () => HttpResponse.json(another)));
  // The other account has to be in place by now, because coming back is what makes the page fetch
  // the consent details again.
  comeBackAfter(3_600_000);
  await expect.element(page.getByText('•••• 7777')).toBeVisible();
  // The tick was given for the earlier account, so it is withdrawn together with the button that
  // depends on it.
  await expect.element(agree).toBeDisabled();
  await expect.element(page.getByRole('checkbox')).not.toBeChecked();
});

test('a worker with an open address confirms that first, or declines', async () => {
  const { cancel } = await openEmbedded('luis', {
    newEmail: 'luis@new.example',
    emailVerificationStatus: 'ProfileEmailPendingVerification',
  });
  await expect.element(page.getByTestId('email')).toHaveValue('luis@new.example');
  // Here the page isn't rendered at all until the address is settled, unlike in the first test,
  // where it is only hidden.
  await expect.element(heading).not.toBeInTheDocument();
  await userEvent.keyboard('{Escape}');
  await expect.poll(() => cancel).toHaveBeenCalledOnce();
});

test('in the sign-in app, a new address leads over the pages for its code and its link', async () => {
  const { api } = await openLoginApp(
    { defaultRoute: '/instant-pay-connect' },
    { hostOptions: { sessionId: '4'.repeat(32), needsProfileInfo: true } },
  );
  await changeEmail();
  dispatchIntegrationEvent('global:back');
  await press('Edit: Name');
  await userEvent.fill(page.getByTestId('firstName'), 'Jon');
  await press('Update');
  // The new address counts only with its code: no other change may bring it along.
  await expect.poll(() => api.requests.at(-1)?.body).toMatchObject({ record: { firstName: 'Jon' } });
  expect(api.requests.at(-1)?.body).not.toHaveProperty('record.newEmail', ADDRESS);
  await changeEmail();
  // The server may renew the session with any answer, and refuses the old one from then on.
  api.override(
    rest.post('otp/verification', () => {
      const emailVerificationStatus = 'ProfileEmailPendingVerification';
      const profile = { newEmail: ADDRESS, emailVerificationStatus };
      // The record takes the new session id in the same step in which the response header
      // announces it, so the app has to pick up the id from this very answer.
      Object.assign(findPerson(api, 'jonas'), { sessionId: 'renewed', profile });
      return HttpResponse.json({}, { headers: { sessionId: 'renewed' } });
    }),
  );
  await userEvent.type(page.getByLabelText('1/6'), '123456');
  // Waiting for the address first makes sure that the app has moved on past the code before its
  // latest request is examined.
  await expect.element(page.getByTestId('email')).toHaveValue(ADDRESS);
  expect(api.requests.at(-1)?.headers.sessionid).toBe('renewed');
});

test('two quick taps on "Not now" ask once', async () => {
  const hostOptions = { sessionId: '2'.repeat(32), needsProfileInfo: true };
  const { outcomes } = await openLoginApp({ defaultRoute: '/instant-pay-connect' }, { hostOptions });
  await page.getByRole('button', { name: 'Not now' }).dblClick();
  // One "Cancel" has to be enough: had the double click opened two questions, a dialog would still
  // be there at the next check.
  await press('Cancel');
  await expect.element(page.getByRole('dialog')).not.toBeInTheDocument();
  // A cancelled question must not block later ones, so the same button has to ask again.
  await press('Not now');
  await press('Yes, exit');
  // The app ends exactly once, and hands back the session id it was started with.
  await expect.poll(() => outcomes).toEqual([hostOptions.sessionId]);
});

test('the question for an address takes the keys, and a step back from it leads to the page behind it', async () => {
  const { outcomes } = await openLoginApp(
    { defaultRoute: '/instant-pay-introduction' },
    {
      hostOptions: { sessionId: '2'.repeat(32), needsProfileInfo: true },
      // This profile has no address, which makes "Continue" ask for one instead of moving on.
      prepare: (api) =>
        Object.assign(findPerson(api, 'luis'), { profile: { emailVerificationStatus: 'None' } }),
    },
  );
  await press('Continue');
  const question = page.getByRole('dialog', { name: 'Add your email' });
  await expect.element(question).toBeVisible();
  await userEvent.tab();
  // The lookup stays within the dialog because the page behind it has a "Continue" button too, and
  // focus must not land on that one.
  await expect.element(question.getByRole('button', { name: 'Continue' })).toHaveFocus();
  dispatchIntegrationEvent('global:back');
  await expect.element(question).not.toBeInTheDocument();
  // The step back closed only the question; the app itself must not have ended.
  expect(outcomes).toEqual([]);
});
