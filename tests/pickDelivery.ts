import type { Page } from 'playwright';

/** Lets what a composer on the phone holds go out on the 15th of next month, at eight. */
export async function pickDelivery(page: Page) {
  await page.evaluate('showDeliveryDatePicker()');
  await page.getByRole('button', { name: 'Next', exact: true }).tap();
  await page.getByRole('gridcell', { name: '15', exact: true }).tap();
  // At eight, the field shows that already: what it is set to must differ once.
  for (const time of ['07:00', '08:00']) await page.getByLabel('Time', { exact: true }).fill(time);
  await page.getByRole('button', { name: 'Save', exact: true }).tap();
  await page.getByText(/^Scheduled for .* 15, 8:00 AM$/).waitFor();
}
