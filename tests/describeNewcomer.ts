import type { Page } from 'playwright';

/** Fills in the form for a new profile, all but the captcha: Ada Newcomer of Texas. */
export async function describeNewcomer(page: Page) {
  await page.getByPlaceholder('Email*').fill('ada@mail.example');
  await page.getByPlaceholder('Password*', { exact: true }).fill('Croissant1');
  await page.getByPlaceholder('Repeat password*').fill('Croissant1');
  await page.getByPlaceholder('First name*').fill('Ada');
  await page.getByPlaceholder('Last name*').fill('Newcomer');
  await page.getByRole('combobox', { name: 'State' }).click();
  await page.getByRole('option', { name: 'Texas' }).click();
}
