/*
 * Opens each host page with a call that sends one event, and expects that event and the app's
 * answer, in this order and without errors.
 */
import { expect, test } from 'vitest';
import { openPage } from './openPage';

test.each(['index', 'login', 'widget', 'mobile-time-off', 'feedback-form'])(
  '%s.html runs the app’s code, and the app hears and answers events',
  async (name) => {
    const { events, errors } = await openPage(
      `${name}.html?call=dispatchIntegrationEvent("login:showCaptcha")`,
    );
    // Polled, as the answer may come after the page has opened; a third event would fail the
    // comparison.
    await expect
      .poll(() => events)
      .toEqual([
        { name: 'login:showCaptcha', detail: null },
        { name: 'login:captchaPassed', detail: expect.stringMatching('captcha-token') },
      ]);
    expect(errors).toEqual([]);
  },
);
