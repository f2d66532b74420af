import { waitToRetry } from '../../i18n/waitToRetry';

/** For code that something on the screen can wait for: tries until it comes. */
export const keepLoading = async <Part>(load: () => Promise<Part>): Promise<Part> =>
  load().catch(async () => {
    await waitToRetry();
    return keepLoading(load);
  });
