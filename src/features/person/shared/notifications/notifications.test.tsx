import { HttpResponse } from 'msw';
import { expect, test } from 'vitest';
import { page } from 'vitest/browser';
import { holdBack } from '../../../../../dev/api/holdBack';
import { renderInApp } from '../../../../../dev/api/renderInApp';
import { rest } from '../../../../../dev/api/rest';
import { allAnswered } from '../../../../../dev/api/testApi';
import { useDeclineNotificationConsent, useLoadNotificationConsent } from './useNotificationConsent';
import {
  useLoadNotificationSubscriptions,
  useSaveNotificationSubscription,
} from './useNotificationSubscriptions';
import { useNotificationsCenterState } from './useNotificationsCenter';

/**
 * Shows what the store holds and keeps no state of its own, so a change on screen proves that a
 * hook has written to the store.
 */
function Center() {
  const { isConsentAccepted, tableData } = useNotificationsCenterState();
  useLoadNotificationConsent();
  useLoadNotificationSubscriptions();
  const decline = useDeclineNotificationConsent();
  const save = useSaveNotificationSubscription();
  return (
    <>
      <p>{isConsentAccepted ? 'Agreed' : 'Not agreed'}</p>
      <button type="button" onClick={decline}>
        Decline
      </button>
      {tableData.map((row) => (
        <label key={row.jobType}>
          <input
            type="checkbox"
            checked={row.isEmailSubscribed}
            onChange={() => save({ ...row, isEmailSubscribed: !row.isEmailSubscribed })}
          />
          {row.label}
        </label>
      ))}
    </>
  );
}

const refuseAll = [
  rest.put('notificationConsent', () => HttpResponse.json({}, { status: 500 })),
  rest.post('communicationcenter', () => HttpResponse.json({}, { status: 500 })),
];

// luis starts out agreed and theo not, so the refusal is tried both where declining changes the
// answer and where it is the same already.
test.each(['luis', 'theo'])('a refused answer leaves the choices of %s as they were', async (userName) => {
  await renderInApp(<Center />, userName, {}, (api) => api.override(...refuseAll));
  const answer = page.getByText(userName === 'luis' ? 'Agreed' : 'Not agreed', { exact: true });
  await expect.element(answer).toBeVisible();
  await page.getByRole('button', { name: 'Decline' }).click();
  await expect.element(page.getByText('Something went wrong')).toBeVisible();
  await expect.element(answer).toBeVisible();
});

test('a type of notification shows what the server has', async () => {
  const { api } = await renderInApp(<Center />);
  const box = page.getByRole('checkbox', { name: 'Open shifts' });
  await box.click();
  await expect.element(box).toBeChecked();
  // Polled, because the box is checked before the request has to be out.
  await expect
    .poll(() => api.requests.at(-1)?.body)
    .toMatchObject({ workerId: 'worker-2', jobType: 'ShiftOffer', isEmailSubscribed: true });
  // The first save must be answered before the refusals are put in place, or it might be refused
  // itself.
  await allAnswered(api);
  api.override(...refuseAll);
  await box.click();
  await expect.element(page.getByText('Something went wrong')).toBeVisible();
  // The tap cleared the box, and the refusal brings back the checked state that the server
  // accepted before.
  await expect.element(box).toBeChecked();
});

// The answer is held until both taps are done, so the second choice is made while the first save
// is still under way.
test('of two quick taps the second is sent after the first, and a refusal takes both back', async () => {
  const { held, release } = holdBack();
  const { api } = await renderInApp(<Center />, 'luis', {}, (standIn) =>
    standIn.override(
      rest.post('communicationcenter', async () => {
        await held;
        return HttpResponse.json({}, { status: 500 });
      }),
    ),
  );
  const box = page.getByRole('checkbox', { name: 'Open shifts' });
  await box.click();
  await expect.element(box).toBeChecked();
  await box.click();
  await expect.element(box).not.toBeChecked();
  release();
  await expect.element(page.getByText('Something went wrong')).toBeVisible();
  await expect.element(box).not.toBeChecked();
  // The box was unchecked at the start and is so again, and the second tap has sent no request of
  // its own.
  expect(api.requests.filter(({ path }) => path === 'communicationcenter')).toHaveLength(1);
});
