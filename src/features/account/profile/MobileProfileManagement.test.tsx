import { HttpResponse } from 'msw';
import { expect, onTestFinished, test } from 'vitest';
import { page, userEvent } from 'vitest/browser';
import { comeBackAfter } from '../../../../dev/api/comeBackAfter';
import { holdBack } from '../../../../dev/api/holdBack';
import { renderInApp } from '../../../../dev/api/renderInApp';
import { rest } from '../../../../dev/api/rest';
import type { StandInApi } from '../../../../dev/api/standInApi';
import { allAnswered } from '../../../../dev/api/testApi';
import { listenToEvents, dispatchIntegrationEvent as raise } from '../../../core/bridge/bridge';
import type { TavrinProfile } from '../../../core/session/sessionRecords';
import { MobileProfileManagement } from './MobileProfileManagement';

/**
 * The match is exact, so that "First name" cannot also find a longer placeholder that contains it.
 */
const field = (name: string) => page.getByPlaceholder(name, { exact: true });

/** Draws the editor for Luis, and notes what the host hears. */
async function openEditor({
  profile = {},
  isCaptchaEnabled = false,
  prepare = (_api: StandInApi) => {},
} = {}) {
  // Events are kept in the order in which they come: at(-1) gives the latest state of the button,
  // while toContain tells whether something has come at any time.
  const heard: string[] = [];
  const stopListening = listenToEvents({
    'login:showCaptcha': () => heard.push('showCaptcha'),
    'mobileProfileManagement:disableSave': (isDisabled) => heard.push(isDisabled ? 'disabled' : 'enabled'),
    'mobileProfileManagement:saved': () => heard.push('saved'),
    'mobileProfileManagement:unmount': () => heard.push('unmount'),
  });
  // Without this the listeners would outlive the test and go on noting events that later tests
  // raise.
  onTestFinished(stopListening);
  const { api } = await renderInApp(<MobileProfileManagement />, 'luis', {}, (standIn) => {
    // The given profile replaces the one in the record as a whole and is not merged into it. A
    // test's own prepare runs after this, so it has the last word on the records.
    Object.assign(standIn.records.people[1] ?? {}, { profile });
    standIn.records.captcha.isCaptchaEnabled = isCaptchaEnabled;
    prepare(standIn);
  });
  // The form must hold the loaded profile before a test types, otherwise the values that arrive
  // could mix with the typing.
  await expect.element(field('First name')).toHaveValue('Luis');
  // Gives the body of the latest PUT, or undefined while nothing has been saved, which is why the
  // tests read it with "?.".
  const findSent = () =>
    api.requests.findLast(({ method }) => method === 'PUT')?.body as { record: TavrinProfile } | undefined;
  return { api, heard, findSent };
}

test('an address counts until the new one is confirmed', async () => {
  const { heard, findSent } = await openEditor();
  await userEvent.fill(field('Nickname'), 'Lou');
  // The spaces are there on purpose: neither the message nor the record that is sent may contain
  // them.
  await userEvent.fill(field('Email'), ' lou@new.example ');
  await expect.poll(() => heard.at(-1)).toBe('enabled');
  raise('mobileProfileManagement:onSave');
  await expect.element(page.getByText('We sent a verification link to: lou@new.example')).toBeVisible();
  await expect.element(page.getByText('Your profile has been saved')).toBeVisible();
  // The old address stays in email and the typed one travels beside it in newEmail, so the account
  // keeps a confirmed address meanwhile.
  expect(findSent()?.record).toMatchObject({ email: 'luis@harborlane.example', newEmail: 'lou@new.example' });
  await expect.poll(() => heard).toContain('saved');
});

test('a save changes what has been changed, and nothing else', async () => {
  // Null and missing are two cases: city has to go back as null, and zip may not turn up in the
  // record at all, not even as an empty string.
  const { findSent } = await openEditor({ profile: { city: null, zip: undefined } });
  await userEvent.fill(field('Nickname'), 'Lou');
  await userEvent.fill(page.getByRole('textbox', { name: /phone/i }), '+1 212 555 0199');
  // Only the e-mail address still reads "Verified", not the changed number.
  await expect.poll(() => page.getByText('Verified', { exact: true }).elements()).toHaveLength(1);
  raise('mobileProfileManagement:onSave');
  await expect.element(page.getByText('Your profile has been saved')).toBeVisible();
  // The number is typed with spaces and goes out without them, in newPhoneNumber: "+1 212 555
  // 0199" becomes "+12125550199".
  expect(findSent()?.record).toMatchObject({ nickName: 'Lou', city: null, newPhoneNumber: '+12125550199' });
  expect(findSent()?.record).not.toHaveProperty('zip');
  expect(findSent()?.record).not.toHaveProperty('businessPictureUrl');
});

test('a save takes nothing back that has been changed elsewhere since the editor was opened', async () => {
  const { api, findSent } = await openEditor();
  await userEvent.fill(field('Nickname'), 'Lou');
  const changed = { phoneNumber: '+1 212 555 0199', city: 'Lynn' };
  // The record changes on the server after the form was filled, so the form still holds the older
  // phone number and city when it saves.
  Object.assign(api.records.people[1] ?? {}, { profile: changed });
  raise('mobileProfileManagement:onSave');
  await expect.element(field('City')).toHaveValue('Lynn');
  // Only the nickname was typed. The other two values must be the server's newer ones, or the save
  // would have undone them.
  expect(findSent()?.record).toMatchObject({ ...changed, nickName: 'Lou' });

  Object.assign(api.records.people[1] ?? {}, { profile: { city: 'Salem' } });
  // 3,600,000 ms are one hour. Coming back after that long has to bring the new city into the form
  // without a save or a refresh by the host.
  comeBackAfter(3_600_000);
  await expect.element(field('City')).toHaveValue('Salem');
});

test('without a word of the worker the editor leaves out whether meals are waived', async () => {
  const { api } = await openEditor({
    // An empty object is a successful answer that says nothing about meals, which is different
    // from a request that fails.
    prepare: (standIn) => standIn.override(rest.get('worker/me/details', () => HttpResponse.json({}))),
  });
  const asked = () => api.requests.filter(({ path }) => path === 'worker/me/details');
  // The absence of the text proves something only once the details have been asked for, so this
  // wait comes first.
  await expect.poll(asked).not.toEqual([]);
  expect(page.getByText('Waived').query()).toBeNull();
});

test('the host shows a captcha, and its answer sends the form as it stands', async () => {
  const { api, heard, findSent } = await openEditor({ isCaptchaEnabled: true });
  // Until the server has said that it wants a captcha, a change goes out without one.
  await expect
    .poll(() => {
      // The event is raised anew at each poll, since one that comes too early is not repeated by
      // anything else.
      raise('mobileProfileManagement:onSave');
      return heard;
    })
    .toContain('showCaptcha');
  // Emptied after the captcha was asked for, to show that the values of the moment are sent and
  // not those from the time of the question. It also makes the form dirty, without which the
  // editor ignores a captcha's answer.
  await userEvent.fill(field('First name'), '');
  // Only the check of the captcha fails here, so no record with a session id may have gone out by
  // then.
  api.conditions = ['offline@recaptcha/validate'];
  raise('login:captchaPassed', 'solved');
  await expect.element(page.getByText('Please check your internet connection')).toBeVisible();
  expect(findSent()?.record.reCaptchaSessionId).toBeUndefined();
  api.conditions = [];
  // The same answer may be given again after a failed connection; the question is still open.
  raise('login:captchaPassed', 'solved');
  await expect
    .poll(() => findSent()?.record)
    .toMatchObject({ firstName: '', reCaptchaSessionId: expect.any(String) });
});

test('two taps on the host’s button ask for one captcha, and two answers save once', async () => {
  const { api, heard } = await openEditor({ isCaptchaEnabled: true });
  // The test waits for the captcha's settings to be asked for and answered, because a save before
  // that would go out without a captcha and the count below would be wrong.
  await expect.poll(() => api.requests.some(({ path }) => path === 'recaptcha/siteKey')).toBe(true);
  await allAnswered(api);
  await userEvent.fill(field('Nickname'), 'Lou');
  const tapTwice = async (raiseOnce: () => void) => {
    raiseOnce();
    // The pause of 100 ms lets the first event take effect, so the second one meets the state it
    // has left behind and not the very same moment.
    await new Promise((resolve) => setTimeout(resolve, 100));
    raiseOnce();
  };
  await tapTwice(() => raise('mobileProfileManagement:onSave'));
  await tapTwice(() => raise('login:captchaPassed', 'solved'));
  await expect.poll(() => heard).toContain('saved');
  await allAnswered(api);
  // The count is taken after the save is through and all requests are answered, so a second
  // captcha would have shown up by now.
  expect(heard.filter((name) => name === 'showCaptcha')).toHaveLength(1);
  // An answer that comes late, or to another question, saves nothing that is still being typed.
  await userEvent.fill(field('Nickname'), 'L');
  // The form is dirty again, so the editor does pass this answer on to save. It must be refused
  // there, and the number of PUT requests stays at one.
  raise('login:captchaPassed', 'late');
  await allAnswered(api);
  expect(api.requests.filter(({ method }) => method === 'PUT')).toHaveLength(1);
});

test('what the server changes shows, and what has been typed stays', async () => {
  const { api, heard, findSent } = await openEditor();
  await userEvent.fill(field('Nickname'), 'Lou');
  // The address was not touched in the form and has to follow the server. The nickname changes on
  // both sides, and there the typed "Lou" has to win over "Lulu".
  Object.assign(api.records.people[1] ?? {}, { profile: { email: 'lou@new.example', nickName: 'Lulu' } });
  await expect.poll(() => heard.at(-1)).toBe('enabled');
  // The host's button is off meanwhile: the older profile on its way would undo what is saved.
  api.override(
    rest.get('authentication/relogin', async () => {
      // The request is held until the host has heard 'disabled'. This proves that the button goes
      // off during the refresh and not merely at some time around it.
      await expect.poll(() => heard.at(-1)).toBe('disabled');
    }),
  );
  raise('mobileProfileManagement:refresh');
  await expect.element(field('Email')).toHaveValue('lou@new.example');
  await expect.element(field('Nickname')).toHaveValue('Lou');
  await expect.poll(() => heard.at(-1)).toBe('enabled');

  // With "lost" the server gets the request and only its answer fails. The editor cannot know that
  // it was saved, so the typed name has to stay, and the record sent already carries the refreshed
  // address.
  api.conditions = ['lost@user/tavrinProfile'];
  raise('mobileProfileManagement:onSave');
  await expect.element(page.getByText('Please check your internet connection')).toBeVisible();
  await expect.element(field('Nickname')).toHaveValue('Lou');
  expect(findSent()?.record).toMatchObject({ nickName: 'Lou', email: 'lou@new.example' });
});

test('a change that waits for a code is not saved before, nor twice, nor lost by a step back', async () => {
  const { api, heard } = await openEditor({
    prepare: (api) =>
      api.override(
        rest.put<{ record: TavrinProfile }>('user/tavrinProfile', async ({ request }) => {
          const { record } = await request.json();
          // The server returns the record with isOtpSent set, which makes the editor wait for a
          // code instead of counting the change as saved.
          return HttpResponse.json({ record: { ...record, isOtpSent: true } });
        }),
      ),
  });
  const code = page.getByRole('textbox', { name: '1/6' });
  await userEvent.fill(field('Last name'), 'Ortiz');
  raise('mobileProfileManagement:onSave');
  await expect.element(code).toBeVisible();
  expect(heard.at(-1)).toBe('disabled');
  // The host raises the event although it was told that saving is off. No second PUT may follow,
  // as it would ask for another code.
  raise('mobileProfileManagement:onSave');
  await allAnswered(api);
  expect(api.requests.filter(({ method }) => method === 'PUT')).toHaveLength(1);
  // This first step back closes only the code dialog. The form keeps "Ortiz", and the host hears
  // neither 'saved' nor 'unmount'.
  raise('mobileProfileManagement:unmountIfCan');
  await expect.element(code).not.toBeInTheDocument();
  await expect.element(field('Last name')).toHaveValue('Ortiz');
  expect(heard).not.toContain('saved');

  raise('mobileProfileManagement:onSave');
  await userEvent.type(code, '123456');
  await expect.poll(() => heard).toContain('saved');
  // Nothing is unsaved and no dialog is open now, so the same event is answered with 'unmount' at
  // once.
  raise('mobileProfileManagement:unmountIfCan');
  await expect.poll(() => heard).toContain('unmount');
});

test('without a signal no code goes out, and the editor stays in sight', async () => {
  const { api } = await openEditor({ profile: { phoneVerificationStatus: 'None' } });
  api.conditions = ['offline'];
  await page.getByRole('button', { name: 'Verify' }).click();
  await expect.element(page.getByText('Please check your internet connection')).toBeVisible();
  // A code that never went out may not start the countdown, since Resend is off for as long as
  // that runs.
  await expect.element(page.getByRole('button', { name: 'Resend' })).toBeEnabled();
});

// Opening the dialog sends a code for "None", but not for a pending number, for which one is
// already on its way.
test.each([
  { status: 'None', sent: 1 },
  { status: 'PhonePendingVerification', sent: 0 },
] as const)('to confirm a number that is "$status", $sent codes go out by themselves', async (phone) => {
  const { api, heard } = await openEditor({ profile: { phoneVerificationStatus: phone.status } });
  const countSent = () => api.requests.filter(({ path }) => path.endsWith('phone/code')).length;
  const verify = page.getByRole('button', { name: 'Verify' });
  await verify.click();
  await expect.element(page.getByRole('textbox', { name: '1/6' })).toBeVisible();
  await expect.poll(countSent).toBe(phone.sent);
  // The host's way back leads to the page behind the dialog.
  raise('mobileProfileManagement:unmountIfCan');
  // Opening the dialog a second time may not send another code; the count at the end covers this
  // opening too.
  await verify.click();
  expect(heard).not.toContain('unmount');
  api.conditions = ['offline@verify'];
  await userEvent.type(page.getByRole('textbox', { name: '1/6' }), '000000');
  await expect.element(page.getByText('Please check your internet connection')).toBeVisible();
  api.conditions = [];
  // The digits stay after a connection failure, so one key in the last box completes the code and
  // sends it again. This time the server answers and calls it expired.
  await userEvent.type(page.getByRole('textbox', { name: '6/6' }), '0');
  await expect.element(page.getByText('This code has expired')).toBeVisible();
  expect(countSent()).toBe(phone.sent);
});

test.each([
  { status: 'None', sent: 1 },
  { status: 'EmailVerified', sent: 0 },
] as const)(
  'to confirm an address that is "$status" by now, $sent links go out',
  async ({ status, sent }) => {
    const { api } = await openEditor({ profile: { emailVerificationStatus: 'None' } });
    // The status changes on the server after the editor has read it. The button is still there in
    // both cases, and only the click finds out what holds now.
    Object.assign(api.records.people[1] ?? {}, { profile: { emailVerificationStatus: status } });
    await page.getByRole('button', { name: 'Verify' }).click();
    const dialog = page.getByText('We sent a verification link to: luis@harborlane.example');
    // Without a link the sign of success is a second "Verified": one stands at the phone number,
    // the other now at the address.
    if (sent) await expect.element(dialog).toBeVisible();
    else await expect.poll(() => page.getByText('Verified', { exact: true }).elements()).toHaveLength(2);
    expect(api.requests.filter(({ path }) => path.endsWith('resendVerificationEmail'))).toHaveLength(sent);
  },
);

test('whoever has the link sent to the address they have can still change the rest', async () => {
  const { heard } = await openEditor({ profile: { emailVerificationStatus: 'None' } });
  await page.getByRole('button', { name: 'Verify' }).click();
  // Once the message is closed, the unconfirmed address must neither hold back the save nor keep
  // the host's button off.
  await page.getByRole('button', { name: 'OK' }).click();
  await userEvent.fill(field('Nickname'), 'Lou');
  await expect.poll(() => heard.at(-1)).toBe('enabled');
  raise('mobileProfileManagement:onSave');
  await expect.element(page.getByText('Your profile has been saved')).toBeVisible();
});

test('whom Google has introduced without an address can change the rest', async () => {
  const { heard } = await openEditor({
    profile: { email: '' },
    // The validity of the form decides about the host's button, so an empty address that counted
    // as an error would block every other field for these people.
    prepare: ({ records }) => Object.assign(records.people[1] ?? {}, { idpType: 'Google' }),
  });
  await userEvent.fill(field('Nickname'), 'Lou');
  await expect.poll(() => heard.at(-1)).toBe('enabled');
  await expect.element(field('Email')).toBeValid();
});

test('a corrected phone number gets a code of its own at once', async () => {
  const { api, heard } = await openEditor();
  const codes = () =>
    api.requests
      .filter(({ path }) => path.endsWith('phone/code'))
      .map(({ body }) => (body as { record: TavrinProfile }).record.newPhoneNumber);
  // The second number is saved while the countdown of the first is still running. It must not wait
  // for that, as the earlier code went to another phone.
  for (const number of ['+12125550100', '+12125550199']) {
    await userEvent.fill(page.getByRole('textbox', { name: /phone/i }), number);
    await expect.poll(() => heard.at(-1)).toBe('enabled');
    raise('mobileProfileManagement:onSave');
    await page.getByRole('button', { name: 'Verify' }).click();
    await expect.poll(() => codes().at(-1)).toBe(number);
    await expect.element(page.getByText('You can resend it')).toBeVisible();
    await page.getByRole('button', { name: 'Back' }).click();
  }
  // One code for each number: neither the saves nor the closing of the dialog may add any.
  expect(codes()).toHaveLength(2);
});

test('a code whose answer got lost has confirmed the number all the same', async () => {
  const { api } = await openEditor({ profile: { phoneVerificationStatus: 'PhonePendingVerification' } });
  // The server confirms the number, but its answer does not arrive. The editor has to find out by
  // another way and may not show an error.
  api.conditions = ['lost@phone/verify'];
  await page.getByRole('button', { name: 'Verify' }).click();
  await userEvent.type(page.getByRole('textbox', { name: '1/6' }), '123456');
  await expect.element(page.getByText('Your phone number has been verified')).toBeVisible();
});

test('a change whose confirmation got lost is there at the next try, and a wrong code still confirms nothing', async () => {
  const { api, heard } = await openEditor({
    prepare: ({ records }) => Object.assign(records.people[1] ?? {}, { account: 'newDevice' }),
  });
  const code = page.getByRole('textbox', { name: '1/6' });
  const error = page.getByTestId('code-error');
  await userEvent.fill(field('Last name'), 'Ortiz');
  raise('mobileProfileManagement:onSave');
  // Here the code does not reach the server, so the change is still waiting and the wrong code
  // after it must be refused.
  api.conditions = ['offline@otp/verification'];
  await userEvent.type(code, '123456');
  await expect.element(error).toHaveTextContent("We couldn't verify the code");
  api.conditions = [];
  await userEvent.type(code, '111111');
  await expect.element(error).toHaveTextContent("That code isn't correct");
  expect(heard).not.toContain('saved');
  // Now the code does its work, but its answer is lost, and the request that could show the change
  // fails too. All the editor can say is that it could not verify the code.
  api.conditions = ['lost@otp/verification', 'offline@worker/me/details'];
  await userEvent.type(code, '123456');
  await expect.element(error).toHaveTextContent("We couldn't verify the code");
  api.conditions = [];
  // The same wrong digits as before now end in success, because the change already stands and the
  // next try discovers it.
  await userEvent.type(code, '111111');
  await expect.element(page.getByText('Your profile has been saved')).toBeVisible();
});

test('whoever wants to leave while the profile is being saved is not asked about changes once there are none', async () => {
  const { api } = await openEditor();
  const question = page.getByText('You have unsaved changes');
  const { held, release } = holdBack();
  // The save stays under way until release, so the wish to leave surely comes while the form is
  // still dirty.
  api.override(rest.put('user/tavrinProfile', () => held));
  await userEvent.fill(field('Nickname'), 'Lou');
  raise('mobileProfileManagement:onSave');
  raise('mobileProfileManagement:unmountIfCan');
  await expect.element(question).toBeVisible();
  release();
  await expect.element(question).not.toBeInTheDocument();
});
