import { build } from 'vite';

/** Journeys go through the pages as they are built now. */
export default async function buildPages() {
  await build({ logLevel: 'error' });
}
