import { HttpResponse } from 'msw';
import { afterEach, expect, test, vi } from 'vitest';
import { page, userEvent } from 'vitest/browser';
import { renderInApp } from '../../../../../dev/api/renderInApp';
import { rest } from '../../../../../dev/api/rest';
import type { TavrinProfile } from '../../../../core/session/sessionRecords';
import { OtpTypes } from '../../api/twoFactorAuthenticationApi';
import { OTP_RESEND_DELAY_MS } from '../resend/otpResendDelay';
import { TwoFactorCodeEntry } from './TwoFactorCodeEntry';

/**
 * The confirmed phone is what makes the screen offer a text message.
 */
const maya: TavrinProfile = {
  email: 'maya@mail.example',
  phoneNumber: '+1 617 555 0100',
  phoneVerificationStatus: 'PhoneVerified',
};

const switchLink = page.getByRole('button', { name: 'Text me a code instead' });
const resendLink = page.getByRole('button', { name: 'Resend code' });

async function askForCode(profile = maya) {
  const onSuccess = vi.fn();
  const { api } = await renderInApp(
    <TwoFactorCodeEntry
      otpType={OtpTypes.ProfileUpdate}
      customTavrinProfileDetails={profile}
      codeSentToEmailText="We emailed"
      codeSentToSmsText="We texted"
      onSuccess={onSuccess}
    />,
  );
  await expect.element(page.getByText('We emailed')).toBeVisible();
  return { api, onSuccess };
}

/** Moves the clock to when something can be sent again. */
async function passDelay() {
  // The countdown must be running before the clock moves, as the delay is counted from the real
  // time. Only `Date` is faked, so timers keep ticking and the screen notices that the time has
  // passed.
  await expect.element(page.getByText(/You can resend it in \d+ sec/)).toBeVisible();
  vi.useFakeTimers({ toFake: ['Date'], now: Date.now() + OTP_RESEND_DELAY_MS });
  await expect.element(resendLink).toBeVisible();
}
afterEach(() => void vi.useRealTimers());

test.each([
  { answer: { errorMessage: 'OTP mismatch' }, text: "That code isn't correct. Please try again." },
  {
    answer: { errorMessage: 'OTP expired' },
    text: 'This code has expired. Please resend it to get a new one.',
  },
  { answer: { errorMessage: 'OTP blocked' }, text: "We couldn't verify the code. Please try again." },
  { answer: { errorString: 'Three attempts left' }, text: 'Three attempts left' },
])('after $answer the digits stay, and the right one leads on', async ({ answer, text }) => {
  const { api, onSuccess } = await askForCode();
  // `pop` gives the refusal once and then `undefined`, which makes msw pass the request on to the
  // next handler. So the second check gets the usual answer.
  const refusals = [HttpResponse.json(answer, { status: 400 })];
  api.override(rest.post('otp/verification', () => refusals.pop()));
  await userEvent.type(page.getByRole('textbox').first(), '123455');
  await expect.element(page.getByTestId('code-error')).toHaveTextContent(text);
  // The digits are still in their boxes, so replacing the last one turns 123455 into 123456 and
  // sends it for checking.
  await userEvent.type(page.getByRole('textbox').last(), '6');
  await expect.poll(() => onSuccess).toHaveBeenCalledWith({ record: maya });
});

test('a refused code is simply typed again, and so is the next one', async () => {
  const { api, onSuccess } = await askForCode();
  const findChecked = () =>
    api.requests
      .filter(({ path }) => path === 'otp/verification')
      .map(({ body }) => (body as { otp: string }).otp);
  await userEvent.type(page.getByRole('textbox').first(), '111111');
  await expect.element(page.getByTestId('code-error')).toHaveTextContent("isn't correct");
  // No box is clicked first: the digits go to whatever has the focus, so the refusal must leave it
  // where typing can start again.
  await userEvent.keyboard('222222');
  await expect.poll(findChecked).toEqual(['111111', '222222']);
  await expect.element(page.getByTestId('code-error')).toHaveTextContent("isn't correct");

  await passDelay();
  await resendLink.click();
  // The error goes as soon as a new code is asked for, and the changed `resendCount` gives the
  // input a new key, so its boxes are empty.
  await expect.element(page.getByTestId('code-error')).toBeEmptyDOMElement();
  await userEvent.keyboard('123456');
  await expect.poll(() => onSuccess).toHaveBeenCalled();
  expect(findChecked()).toEqual(['111111', '222222', '123456']);
});

test('the next code can go to the phone, and back to the e-mail address when that fails', async () => {
  const { api } = await askForCode();
  await expect.element(switchLink).toBeDisabled();
  await passDelay();
  api.conditions = ['500@otp/resend'];
  await switchLink.click();
  await expect.element(page.getByText("We couldn't text the code. Please try again.")).toBeVisible();
  // The channel had changed to the phone at once, and the failure changed it back.
  await expect.element(page.getByText('We emailed')).toBeVisible();

  api.conditions = [];
  // The clock isn't moved again, because a failed sending ends the delay and the link can be used
  // straight away.
  await switchLink.click();
  await expect.element(page.getByText('+1 617 5** ****')).toBeVisible();
  expect(api.requests.at(-1)?.body).toMatchObject({ otpChannel: 'SMS', otp: null });
});

test('without a confirmed phone there is only the e-mail address', async () => {
  // The delay is passed first, so the link is looked for when another code can be sent.
  await askForCode({ ...maya, phoneVerificationStatus: 'None' });
  await passDelay();
  await expect.element(switchLink).not.toBeInTheDocument();
});
