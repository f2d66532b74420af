/*
 * Takes one worker through a change of email, nickname, phone number and picture, including a
 * refused email and a wrong code. Saving is started from outside by `saveProfile()`, and the page
 * reports through events whether it can save and what it has saved. At the end, the server's
 * record is compared with what was entered, and the address, both storages and the events are
 * searched for the codes.
 */
import { expect, test } from 'vitest';
import { openPage } from './openPage';

test('a worker changes the profile and proves a new phone number, and no code leaves the page', async () => {
  const { page, api, events, errors } = await openPage('profile_management.html');
  // Compares only the end of the event's name, whatever stands before it. The details keep the
  // order in which they were raised, so the last one is the current state.
  const findDetails = (name: string) =>
    events.filter((event) => event.name.endsWith(name)).map(({ detail }) => detail);
  const save = () => page.evaluate('saveProfile()');

  await page.getByPlaceholder('Nickname').fill('Lou');
  await page.getByPlaceholder('Email').fill('dana@harborlane.example');
  await expect.poll(() => findDetails('disableSave').at(-1)).toBe(false);
  await save();
  await page.getByText('Please check this email or use a different one').waitFor();
  await page.getByPlaceholder('Email').fill('luis@harborlane.example');
  await page.getByPlaceholder('Phone number').fill('+1 212 555 0123');
  await save();
  await page.getByText('Your profile has been saved').waitFor();
  // The list must have exactly one entry, so the refused attempt raised no such event. The number
  // is reported without the spaces it was typed with.
  expect(findDetails('saved')).toMatchObject([{ nickName: 'Lou', newPhoneNumber: '+12125550123' }]);

  await page.getByRole('button', { name: 'Verify' }).click();
  // Puts all six digits into the first box at once, as pasting does, and the page has to spread
  // them.
  await page.getByLabel('1/6').fill('123455');
  await page.getByText("That code isn't correct").waitFor();
  // Replaces only the last 5, which makes 123456. Nothing else is pressed: the complete code is
  // checked by itself.
  await page.getByLabel('6/6').press('6');
  await page.getByText('Your phone number has been verified').waitFor();
  await page.getByRole('button', { name: 'Close' }).click();

  // A picture may hold a script: it runs nowhere, since the page only ever draws it.
  const script =
    '<svg xmlns="http://www.w3.org/2000/svg"><script>top.document.title = "Taken over"</script></svg>';
  await page
    .getByLabel('Add: Work')
    .setInputFiles({ name: 'me.svg', mimeType: 'image/svg+xml', buffer: Buffer.from(script) });
  await page.getByRole('button', { name: 'Show: Work' }).click();
  await page.getByRole('dialog').getByRole('img').waitFor();
  await page.getByRole('button', { name: 'Close' }).click();
  await save();
  // Wait for the second save, so that the picture has been both shown and stored before the title
  // is looked at.
  await expect.poll(() => findDetails('saved')).toHaveLength(2);
  expect(await page.title()).not.toBe('Taken over');

  expect(api.records.people[1]?.profile).toMatchObject({
    nickName: 'Lou',
    phoneNumber: '+12125550123',
    businessPictureUrl: expect.stringContaining('me.svg'),
  });
  const kept = await page.evaluate(() =>
    JSON.stringify([location.href, { ...localStorage }, { ...sessionStorage }]),
  );
  // The pattern covers both codes that were entered, 123455 and 123456.
  expect(kept + JSON.stringify(events)).not.toMatch(/12345[56]/);
  // The browser reports answers with status 400 as errors of its own, and this journey provokes
  // refusals on purpose.
  expect(errors.filter((error) => !error.includes('status of 400'))).toEqual([]);
});
