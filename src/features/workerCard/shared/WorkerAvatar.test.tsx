/*
 * Taps the avatar in a rendered app and checks what opens: the card with its fields where there is
 * a worker, the fallback where there is none. Both tests switch cards on, since otherwise the
 * avatar is no button.
 */
import { HttpResponse } from 'msw';
import { expect, test, vi } from 'vitest';
import { renderInApp } from '../../../../dev/api/renderInApp';
import { rest } from '../../../../dev/api/rest';
import { WorkerAvatar } from './WorkerAvatar';

const worker = { memberId: 'member-2', firstName: 'Luis', nickName: 'Lulu', lastName: 'Ortega' };

test('a card survives values that it can not read, and shows the rest', async () => {
  // Each broken entry fails in its own way: "{" is no JSON, "{}" is JSON without a list of badges,
  // one value is null and one whole field is null. The readable field comes last, so it shows only
  // if none of those before it breaks the list.
  const customFields = [
    { name: 'availability', type: 'availability', value: '{' },
    { name: 'badges', type: 'badge', value: '{}' },
    { name: 'state', type: 'engagementState', value: null },
    null,
    { name: 'languages', value: 'Spanish' },
  ];
  const avatar = <WorkerAvatar worker={worker} size={32} />;
  const { screen } = await renderInApp(avatar, 'luis', { isEmployeeCardEnabled: true }, (api) =>
    api.override(rest.get('engagement/employeeCard', () => HttpResponse.json({ record: { customFields } }))),
  );
  await screen.getByRole('button').click();
  await expect.element(screen.getByText('Spanish')).toBeVisible();
  // The nickname takes the place of "Luis".
  await expect.element(screen.getByRole('dialog', { name: 'Lulu Ortega' })).toBeVisible();
  await expect.element(screen.getByText('No badges')).toBeVisible();
  await expect.element(screen.getByText('12PM')).toBeVisible();
});

test('a shift without a worker opens no card', async () => {
  const open = vi.fn();
  const avatar = <WorkerAvatar preset="openShift" size={32} noWorkerFallback={open} />;
  const { screen } = await renderInApp(avatar, 'luis', { isEmployeeCardEnabled: true });
  await screen.getByRole('button').click();
  expect(open).toHaveBeenCalledOnce();
});
