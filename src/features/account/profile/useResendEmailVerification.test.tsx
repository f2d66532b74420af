/*
 * Clicks a button that calls the hook inside the rendered app, and checks the message somebody
 * reads after a server error, without a connection and after success.
 */
import { expect, test } from 'vitest';
import { page } from 'vitest/browser';
import { renderInApp } from '../../../../dev/api/renderInApp';
import { useResendEmailVerification } from './useResendEmailVerification';

function ResendButton() {
  const { resendEmailVerification } = useResendEmailVerification();
  return (
    <button type="button" onClick={resendEmailVerification}>
      Resend
    </button>
  );
}

test.each([
  { condition: '500@resend', told: 'Something went wrong' },
  { condition: 'offline@resend', told: 'Please check your internet connection' },
  { condition: 'delay:0', told: 'We sent a verification link to: new@mail.example' },
] as const)('with $condition somebody reads "$told"', async ({ condition, told }) => {
  const { api, session } = await renderInApp(<ResendButton />);
  // Waits for the profile first, as loading it could otherwise overwrite the address set next.
  await expect.poll(() => session.getState().profile).toBeDefined();
  // The success message quotes this address.
  session.dispatch({ type: 'update profile', data: { tavrinProfileApi: { newEmail: 'new@mail.example' } } });
  // Set just before the click, so that the app has loaded its profile without the condition.
  api.conditions = [condition];
  await page.getByRole('button', { name: 'Resend' }).click();
  await expect.element(page.getByText(told)).toBeVisible();
});
