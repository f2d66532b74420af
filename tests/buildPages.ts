import { build } from 'vite';

/** Journeys go through the pages as they are shipped: without this, the toolkit's development build would be in them. */
export default async function buildPages() {
  const { NODE_ENV } = process.env;
  process.env.NODE_ENV = 'production';
  await build({ logLevel: 'error' });
  process.env.NODE_ENV = NODE_ENV;
}
