import type { Page } from 'playwright';

const PICTURE = {
  name: 'pier.svg',
  mimeType: 'image/svg+xml',
  buffer: Buffer.from(
    '<svg xmlns="http://www.w3.org/2000/svg" viewBox="0 0 8 8"><path d="M0 0h8v8H0z"/></svg>',
  ),
};

/** Adds "pier.svg" to what a composer on the phone holds. */
export async function attachPicture(page: Page) {
  const chooser = page.waitForEvent('filechooser');
  await page.getByText('Photo').tap();
  await (await chooser).setFiles(PICTURE);
}
