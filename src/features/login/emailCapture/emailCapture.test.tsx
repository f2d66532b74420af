import { HttpResponse } from 'msw';
import { expect, onTestFinished, test, vi } from 'vitest';
import { page } from 'vitest/browser';
import { renderInApp } from '../../../../dev/api/renderInApp';
import { rest } from '../../../../dev/api/rest';
import { listenToEvents } from '../../../core/bridge/bridge';
import { MobileRereruzIdaEmailCapture } from './MobileRereruzIdaEmailCapture';

/** Has a new address sent. The account has another one, which is verified already. */
async function openCapture(responseStatus = 'SUCCESS') {
  // The screen asks every ten seconds.
  const { setInterval } = window;
  // Has to be in place before the screen renders, since the screen starts its timer through
  // window.setInterval. The requested ten seconds become 50 milliseconds, and the original comes
  // back when the test finishes.
  window.setInterval = ((task: () => void) => setInterval(task, 50)) as typeof window.setInterval;
  const tellVerified = vi.fn();
  const stop = listenToEvents({ 'rereruzIda:emailVerified': tellVerified });
  onTestFinished(() => {
    stop();
    window.setInterval = setInterval;
  });
  // The first entry stands for the older address. It is verified from the start and must not be
  // taken for the new one.
  const contactInfo = [{ status: 'Verified' }];
  const { api } = await renderInApp(<MobileRereruzIdaEmailCapture />, 'luis', {}, (standIn) =>
    standIn.override(
      rest.get('worker/account', () => HttpResponse.json({ contactInfo })),
      rest.post('authentication/contactInfo', () => {
        contactInfo.push({ status: 'Pending' });
        return HttpResponse.json({ responseStatus });
      }),
    ),
  );
  // The spaces and the slash are deliberate: the address has to be trimmed and encoded before it
  // becomes part of a path, which gives ada%2Fhome%40mail.example in the DELETE request below.
  await page.getByRole('textbox').fill(' ada/home@mail.example ');
  await page.getByRole('button', { name: 'Validate email' }).click();
  const followLink = () => contactInfo.push({ status: 'Verified' });
  return { api, tellVerified, followLink };
}

test('an address counts once its own link is followed', async () => {
  const { api, tellVerified, followLink } = await openCapture();
  await page.getByRole('button', { name: 'OK' }).click();
  await expect.element(page.getByText('is pending verification')).toBeVisible();

  await page.getByRole('button', { name: 'Wrong email address?' }).click();
  await expect.element(page.getByRole('textbox')).toHaveValue(' ada/home@mail.example ');
  const cancelled = { method: 'DELETE', path: 'authentication/contactInfo/ada%2Fhome%40mail.example' };
  expect(api.requests).toContainEqual(expect.objectContaining(cancelled));
  // Polling may have begun by now, yet a verified entry followed by a pending one isn't a success.
  expect(tellVerified).not.toHaveBeenCalled();

  await page.getByRole('button', { name: 'Validate email' }).click();
  await page.getByRole('button', { name: 'OK' }).click();
  followLink();
  await expect.poll(() => tellVerified).toHaveBeenCalledOnce();
});

test('an address that the server refuses can be put right', async () => {
  await openCapture('FAILED');
  await expect.element(page.getByText('Please enter valid email')).toBeVisible();
  await expect.element(page.getByRole('textbox')).toHaveValue(' ada/home@mail.example ');
});

test('a lost connection leaves the typed address in sight', async () => {
  const { api } = await renderInApp(<MobileRereruzIdaEmailCapture />);
  await page.getByRole('textbox').fill('ada@mail.example');
  // The connection goes only after the screen has loaded, so it is the sending that fails.
  api.conditions = ['offline'];
  await page.getByRole('button', { name: 'Validate email' }).click();
  await expect.element(page.getByText('check your internet connection')).toBeVisible();
  await expect.element(page.getByRole('textbox')).toHaveValue('ada@mail.example');
});
