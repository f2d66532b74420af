import { HttpResponse } from 'msw';
import { expect, onTestFinished, test, vi } from 'vitest';
import { page, userEvent } from 'vitest/browser';
import { comeBackAfter } from '../../../../dev/api/comeBackAfter';
import { holdBack } from '../../../../dev/api/holdBack';
import { renderInApp } from '../../../../dev/api/renderInApp';
import { rest } from '../../../../dev/api/rest';
import type { StandInApi } from '../../../../dev/api/standInApi';
import { allAnswered } from '../../../../dev/api/testApi';
import { dispatchIntegrationEvent, listenToEvents } from '../../../core/bridge/bridge';
import type { TavrinProfile } from '../../../core/session/sessionRecords';
import { NotificationsCenter } from './NotificationsCenter';

/**
 * Returns a function of the API, so it can serve as the setup step of a render or be called
 * directly in the middle of a test. The given object is assigned as the profile, not merged into
 * the earlier one.
 */
const changeProfile = (profile: TavrinProfile) => (api: StandInApi) => {
  for (const person of api.records.people) person.profile = profile;
};
/**
 * Filters the requests recorded up to the moment of the call, so tests that wait for a save have
 * to call it again through `expect.poll`.
 */
const findSaved = ({ requests }: StandInApi) =>
  requests.filter(({ method, path }) => method === 'POST' && path === 'communicationcenter');

test('whoever has answered the question about notifications is not asked again on the way back', async () => {
  const unmount = vi.fn();
  // What `listenToEvents` returns runs when the test ends, even a failed one, so the listener
  // doesn't reach into later tests.
  onTestFinished(listenToEvents({ 'notificationsCenter:unmount': unmount }));
  const { api } = await renderInApp(<NotificationsCenter notificationsEnabled />, 'theo');
  const countQuestions = () => api.requests.filter(({ path }) => path === 'legaldocument/initial').length;
  await page.getByRole('button', { name: 'Accept' }).click();
  // Taken after the answer, so the requests made on opening are part of the baseline, and the last
  // check only fails if the way back asks again.
  const asked = countQuestions();
  await page.getByRole('button', { name: 'Edit' }).first().click();
  await expect.element(page.getByRole('heading', { name: 'Edit your email' })).toBeVisible();
  await page.getByRole('button', { name: 'Continue' }).click();
  expect(unmount).toHaveBeenLastCalledWith({ hasTavrinProfile: true, type: 'email' });

  // The first back leads from the contact page to the main page. The second finds no open layer
  // there, so the host is told to close, with `type: null`.
  dispatchIntegrationEvent('global:back');
  await expect.element(page.getByRole('switch')).toBeChecked();
  dispatchIntegrationEvent('global:back');
  expect(unmount).toHaveBeenLastCalledWith({ hasTavrinProfile: true, type: null });
  expect(countQuestions()).toBe(asked);
});

test('a worker who declines stays unnotified, and a consent that could not be asked for is none', async () => {
  const { api } = await renderInApp(<NotificationsCenter />, 'theo');
  await page.getByRole('button', { name: 'Decline' }).click();
  const consent = page.getByRole('switch');
  await expect.element(consent).not.toBeChecked();
  // Waits for the calls under way, so that the failure set next hits only the question the switch
  // asks for.
  await allAnswered(api);
  api.conditions = ['500@legaldocument'];
  await consent.click();
  await expect.element(page.getByText('Something went wrong')).toBeVisible();
  await expect.element(consent).not.toBeChecked();
  // `toMatchObject` also compares the length of an array: the refusal is the only PUT, so the
  // failed question has not changed the consent.
  expect(api.requests.filter(({ method }) => method === 'PUT')).toMatchObject([
    { body: { consentAccepted: false } },
  ]);
});

// Turning the switch off skips the question and goes straight to the toggle. The email box is
// checked as well, because the table is only drawn while the consent counts as accepted.
test('without a signal the consent can not be taken back, and the page stays', async () => {
  const { api } = await renderInApp(<NotificationsCenter />);
  const box = page.getByLabelText('Open shifts: Email');
  await expect.element(box).toBeVisible();
  await allAnswered(api);
  api.conditions = ['offline'];
  await page.getByRole('switch').click();
  await expect.element(page.getByText('Please check your internet connection')).toBeVisible();
  await expect.element(page.getByRole('switch')).toBeChecked();
  await expect.element(box).toBeVisible();
});

test('a question that arrives late is not asked after its answer', async () => {
  const { held, release } = holdBack();
  // Only the question asked on opening is held back. The one that follows the tap on the switch
  // gets through, which is why Accept can be clicked before the release.
  const { api } = await renderInApp(<NotificationsCenter />, 'theo', {}, (standIn) =>
    standIn.override(
      rest.get('legaldocument/initial', async () => {
        await held;
        return HttpResponse.json({ records: [{ content: 'Asked at the start' }] });
      }),
    ),
  );
  const consent = page.getByRole('switch');
  await consent.click();
  await page.getByRole('button', { name: 'Accept' }).click();
  await expect.element(page.getByLabelText('Open shifts: Email')).toBeVisible();
  // The tap count is 1 by now, so the late document must be dropped instead of opening the dialog
  // again.
  release();
  // By the time this click has sent its call, the answer that was held back has arrived.
  await page.getByLabelText('Open shifts: Email').click();
  await expect.poll(() => findSaved(api)).toHaveLength(1);
  await expect.element(page.getByText('Asked at the start')).not.toBeInTheDocument();
});

// In each case the channel has a preparation step, so the click leads to an explanation and no
// subscription is posted. A profile the employer keeps counts as having no verified email,
// whatever its status says.
test.each([
  {
    box: 'Announcements: SMS',
    profile: { phoneVerificationStatus: 'PhonePendingVerification' },
    explains: 'Verify or edit your phone number',
  },
  {
    box: 'Open shifts: Email',
    profile: { emailVerificationStatus: 'EmailPendingVerification' },
    explains: 'Verify or edit your email',
  },
  {
    box: 'Open shifts: Email',
    profile: { isProfileEmployeeOwned: false },
    explains: 'To add your email, create a Tavrin profile.',
  },
] as const)('$box without a confirmed contact: $explains', async ({ box, profile, explains }) => {
  const { api } = await renderInApp(<NotificationsCenter />, 'luis', {}, changeProfile(profile));
  await page.getByLabelText(box).click();
  await expect.element(page.getByText(explains)).toBeVisible();
  expect(findSaved(api)).toEqual([]);
});

test('whoever has confirmed their email on another screen can choose it here when they come back', async () => {
  const { api } = await renderInApp(
    <NotificationsCenter />,
    'luis',
    {},
    changeProfile({ emailVerificationStatus: 'EmailPendingVerification' }),
  );
  // Waits until the old status is on screen; otherwise the changed record could be loaded at the
  // start and the return would prove nothing.
  await expect.element(page.getByRole('button', { name: 'Verify or edit' })).toBeVisible();
  changeProfile({ emailVerificationStatus: 'EmailVerified' })(api);
  // 3,600,000 milliseconds are one hour away from the screen.
  comeBackAfter(3_600_000);
  await expect.element(page.getByRole('button', { name: 'Verify or edit' })).not.toBeInTheDocument();
  await page.getByLabelText('Open shifts: Email').click();
  await expect.poll(() => findSaved(api)).toHaveLength(1);
});

// The first Tab must open the tooltip by focus alone, and the second must close it by moving on.
test('on the console, whoever walks with the keys reads what they agree to', async () => {
  await renderInApp(<NotificationsCenter />, 'luis', { themeName: 'console' });
  await expect.element(page.getByRole('button', { name: 'Notification consent' })).toBeVisible();
  await userEvent.keyboard('{Tab}');
  await expect.element(page.getByRole('tooltip')).toBeVisible();
  await userEvent.keyboard('{Tab}');
  await expect.element(page.getByRole('tooltip')).not.toBeInTheDocument();
});

// An empty list of types leaves the table without rows, which shows the empty state instead of a
// bare header.
test('a company without any type of notification has none to choose', async () => {
  await renderInApp(<NotificationsCenter />, 'luis', {}, (api) =>
    api.override(rest.get('communicationcenter/jobtypes/', () => HttpResponse.json({ records: [] }))),
  );
  await expect.element(page.getByText('No data')).toBeVisible();
});

test('push notifications wait for the phone to let them through', async () => {
  const openSettings = vi.fn();
  onTestFinished(listenToEvents({ 'notificationsCenter:openNotificationsSettings': openSettings }));
  const { api } = await renderInApp(<NotificationsCenter notificationsEnabled={false} />);
  const box = page.getByLabelText('Open shifts: Push');
  await box.click();
  await page.getByRole('button', { name: 'Open settings' }).click();
  expect(openSettings).toHaveBeenCalledOnce();
  expect(findSaved(api)).toEqual([]);
  // The host reports the permission while the screen stays open. From then on the push column has
  // no preparation step, so the same click saves.
  dispatchIntegrationEvent('notificationsCenter:notificationsEnabled');
  await box.click();
  await expect.element(box).toBeChecked();
  await expect.poll(() => findSaved(api)).toHaveLength(1);
});
