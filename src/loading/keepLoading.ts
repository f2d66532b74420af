import { waitToRetry } from './waitToRetry';

/** Loads code that the screen can do without for a while, and tries until it has come. */
export const keepLoading = async <Part>(load: () => Promise<Part>): Promise<Part> =>
  load().catch(async () => {
    await waitToRetry();
    return keepLoading(load);
  });
