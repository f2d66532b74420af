import { whenSeen } from './whenSeen';

/** A signal that was lost may be back by then. */
const RETRY_MS = 3000;

/** For code that something on the screen can wait for: tries until it comes. */
export const keepLoading = async <Part>(load: () => Promise<Part>): Promise<Part> =>
  load().catch(async () => {
    await new Promise((resolve) => setTimeout(resolve, RETRY_MS));
    await whenSeen();
    return keepLoading(load);
  });
