import { isNoConnection } from './createApiClient';

/**
 * What the server has by now, for whoever changes a part of a record that it takes only whole. Nothing when it doesn't say.
 * Fails without a connection: when that comes back right after, an old record would be saved.
 */
export async function findLatest<Latest>(ask: () => Promise<Latest>): Promise<Latest | undefined> {
  try {
    return await ask();
  } catch (error) {
    if (isNoConnection(error)) throw error;
    return undefined;
  }
}
