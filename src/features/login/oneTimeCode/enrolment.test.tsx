/*
 * Walks through the enrolment for instant pay in a browser, from the choice of a channel to the
 * handover to the partner. openEnrolment starts the app with a signed-in person and returns the
 * mock API, the bodies of the code calls and a spy for the event that asks the host to open the
 * partner. Two tests hold an answer back to look at the moment in between, and release it
 * afterwards.
 */
import { HttpResponse } from 'msw';
import { expect, onTestFinished, test, vi } from 'vitest';
import { page, userEvent } from 'vitest/browser';
import { holdBack } from '../../../../dev/api/holdBack';
import { rest } from '../../../../dev/api/rest';
import { openLoginApp } from '../../../../dev/features/login/openLoginApp';
import { listenToEvents } from '../../../core/bridge/bridge';
import type { TavrinProfile, ThemeName } from '../../../core/session/sessionRecords';

const luis = '2'.repeat(32);

/**
 * With the default profile the app opens on the choice of a channel; phoneVerificationStatus
 * 'None' skips that page. Without a theme, the handover goes to the host as an event.
 */
async function openEnrolment(profile: TavrinProfile = {}, themeName?: ThemeName) {
  const goToPartner = vi.fn();
  onTestFinished(listenToEvents({ 'rereruzIda:goToWageStream': goToPartner }));
  const { api } = await openLoginApp(
    { defaultRoute: '/two-factor-authentication-new' },
    {
      hostOptions: { sessionId: luis, needsProfileInfo: true, enterpriseId: 'ent-harborlane', themeName },
      // Changes the mock records through the prepare hook of openLoginApp. If there were no second
      // person, the values would land in a throwaway object and change nothing.
      prepare: ({ records }) => {
        Object.assign(records.people[1] ?? {}, { profile, onboarding: [{ name: 'RereruzIda' }] });
      },
    },
  );
  // A function, so that a test reads the calls made up to that moment. The bodies keep the order
  // in which they were sent.
  const sent = () => api.requests.filter(({ path }) => path.startsWith('otp/')).map(({ body }) => body);
  return { api, sent, goToPartner };
}

test('whoever enrols for instant pay chooses where the code goes, and is handed to the partner', async () => {
  const { sent, goToPartner } = await openEnrolment();
  await page.getByText("We'll text a verification code to").click();
  await page.getByRole('button', { name: 'Send code' }).click();
  await userEvent.type(page.getByLabelText('1/6'), '123456');
  await expect.poll(() => goToPartner).toHaveBeenCalledOnce();
  // Comparing arrays also checks their length: one call sends the code and one verifies it, both
  // by SMS.
  expect(sent()).toMatchObject([{ otpChannel: 'SMS' }, { otpChannel: 'SMS', otp: '123456' }]);
});

test('without a confirmed phone number the code goes out by e-mail at once', async () => {
  const { sent } = await openEnrolment({ phoneVerificationStatus: 'None' });
  await expect.element(page.getByText('We emailed you a verification code.')).toBeVisible();
  expect(sent()).toMatchObject([{ otpType: 'QELLEnrollment', otpChannel: 'Email' }]);
});

test('the keyboard opens with the tap that sends the code, and closes when none goes out', async () => {
  const { api } = await openEnrolment();
  const sendButton = page.getByRole('button', { name: 'Send code' });
  const holdsKeyboard = () => document.activeElement?.tagName === 'INPUT';
  // Makes the sending fail, which has to give the focus back to the button.
  api.conditions = ['offline@otp/send'];
  await expect.element(sendButton).toHaveFocus();
  // Moves the focus off the button and back, then presses it with Enter, without a pointer.
  await userEvent.keyboard('{Shift>}{Tab}{/Shift}{Tab}{Enter}');
  await expect.element(page.getByText("We couldn't email the code.")).toBeVisible();
  await expect.element(sendButton).toHaveFocus();
  // The answer stays open until release, so the focus can be checked while the code is still being
  // sent.
  const { held, release } = holdBack();
  api.conditions = [];
  api.override(rest.post('otp/send', () => held));
  await sendButton.click();
  // Checked without polling: the focus has to be in an input right after the tap, not only once
  // the answer is there.
  expect(holdsKeyboard()).toBe(true);
  release();
  await expect.element(page.getByLabelText('1/6')).toHaveFocus();
  // No input may be left directly under the body once the code field has taken the focus.
  expect(document.querySelectorAll('body > input')).toHaveLength(0);
});

test('an accepted code stays as it is until the partner’s page opens', async () => {
  // In the console theme the partner opens as a page of the app, after the enrolment has been
  // noted.
  const { api } = await openEnrolment({}, 'console');
  const { held, release } = holdBack();
  // Keeps useFinishEnrolment waiting between the accepted code and the partner's page.
  api.override(rest.post('worker/dynamicOnboard', () => held.then(() => HttpResponse.json({}))));
  await page.getByRole('button', { name: 'Send code' }).click();
  await userEvent.type(page.getByLabelText('1/6'), '123456');
  // This call follows only an accepted code, so seeing it means that the wait has begun.
  await expect.poll(() => api.requests.at(-1)?.path).toBe('worker/dynamicOnboard');
  await expect.element(page.getByLabelText('6/6')).toHaveAttribute('readonly');
  release();
  await expect.element(page.getByTitle('Wagestream')).toBeVisible();
});
