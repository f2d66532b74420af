/*
 * Opens a colleague's card from the newsfeed, checks its badges and buttons, and follows it to the
 * event that asks the host for the schedule. It then opens the card again to see that its data is
 * requested anew.
 */
import { expect, test } from 'vitest';
import { openPage } from './openPage';

test('a tap on a face in the newsfeed tells who that is, and leads to their schedule', async () => {
  const productAreas = encodeURIComponent('["Schedule"]');
  const { page, api, events, errors } = await openPage(
    `index.html?isEmployeeCardEnabled=true&productAreas=${productAreas}`,
  );
  const face = page.getByRole('button', { name: 'Dana Whitfield', exact: true }).first();
  const card = page.getByRole('dialog', { name: 'Dana Whitfield' });
  await face.tap();
  await card.getByText('Store manager').waitFor();
  await card.getByRole('img', { name: 'Key holder' }).waitFor();
  // A count doesn't wait, so it is taken once another badge shows that the card is filled.
  expect(await card.getByRole('img', { name: 'Latte art' }).count()).toBe(0);
  await card.getByRole('button', { name: '+2' }).tap();
  await page.getByRole('img', { name: 'Latte art' }).waitFor();
  expect(await card.getByRole('button', { name: 'View timesheet' }).count()).toBe(0);
  await card.getByRole('button', { name: 'View schedule' }).tap();
  await card.waitFor({ state: 'detached' });
  // Matches by id alone; the worker may carry more fields.
  const worker = expect.objectContaining({ memberId: 'member-1' });
  await expect
    .poll(() => events)
    .toContainEqual({
      name: 'employeeCard:openModal',
      detail: { worker, type: 'schedule', startOfWeek: expect.any(String) },
    });

  await face.tap();
  await card.getByText('Store manager').waitFor();
  // The empty object accepts any request, but the list must hold exactly two.
  await expect
    .poll(() => api.requests.filter(({ path }) => path === 'engagement/employeeCard'))
    .toMatchObject([{ query: { workerId: 'member-1', productArea: 'ProductWide' } }, {}]);
  expect(errors).toEqual([]);
});
