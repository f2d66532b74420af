/*
 * Opens the newsfeed in other languages and waits for texts and dates written in them. The
 * accented letters of `xa` can't be mistaken for English that was left untranslated.
 */
import { expect, test } from 'vitest';
import { openPage } from './openPage';

test('a page and what opens later come in its language, and each loads the texts that it asks for', async () => {
  const { page, errors } = await openPage('index.html?locale=xa');
  await page.getByPlaceholder('Šéáŕçĥ').waitFor();
  await page.getByText('The new deck oven').waitFor();
  await page.getByRole('button', { name: 'Ƒíļţéŕš' }).tap();
  await page.getByText('Šçĥéðûļéð').waitFor();
  expect(errors).toEqual([]);
});

test('dates come after the posts, in the page’s language', async () => {
  const { page, errors } = await openPage('index.html?locale=de_DE');
  await page.getByText('The new deck oven').waitFor();
  // Matches "3. März, 14:05" as well as "3. Okt., 14:05", where the month is shortened. `\p{L}`
  // needs the `u` flag.
  const written = /\d\. \p{L}+\.?, \d\d:\d\d/u;
  await page.getByRole('article').filter({ hasText: written }).first().waitFor();
  expect(errors).toEqual([]);
});
