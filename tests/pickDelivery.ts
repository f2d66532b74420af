import type { Page } from 'playwright';

/** Lets what a composer on the phone holds go out on the 15th of next month, at eight. */
export async function pickDelivery(page: Page) {
  await page.evaluate('showDeliveryDatePicker()');
  await page.getByRole('button', { name: 'Next', exact: true }).tap();
  await page.getByRole('gridcell', { name: '15', exact: true }).tap();
  // Set to seven first: between seven and eight, the field says 08:00 already, and setting that would change nothing.
  for (const time of ['07:00', '08:00']) await page.getByLabel('Time', { exact: true }).fill(time);
  await page.getByRole('button', { name: 'Save', exact: true }).tap();
  await page.getByText(/^Scheduled for .* 15, 8:00 AM$/).waitFor();
}
