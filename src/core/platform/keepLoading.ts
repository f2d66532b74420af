import { waitToLoad } from '../../i18n/waitToLoad';
import { whenSeen } from './whenSeen';

const RETRY_MS = 3000;

/** A signal that was lost may be back then, and somebody looks at the page. */
export async function waitToRetry() {
  await new Promise((resolve) => setTimeout(resolve, RETRY_MS));
  await whenSeen();
}

/** For code that something on the screen can wait for: tries until it comes. */
export const keepLoading = async <Part>(load: () => Promise<Part>): Promise<Part> =>
  load().catch(async () => {
    await waitToLoad();
    return keepLoading(load);
  });
