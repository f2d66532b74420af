import { build } from 'vite';

/** Builds the pages for the journeys. In the test runner's own mode, they would hold the toolkit's development build. */
export default async function buildPages() {
  const { NODE_ENV } = process.env;
  process.env.NODE_ENV = 'production';
  await build({ logLevel: 'error' });
  process.env.NODE_ENV = NODE_ENV;
}
