import { failAfter } from '../../../core/platform/failAfter';
import { TIMEOUT_MS } from '../../../core/rest/apiBase';
import { retryBriefly } from '../../../loading/retryBriefly';

/**
 * Loads code that sends calls: it comes after the first posts, so that nobody waits for it. Gives undefined when the
 * code takes longer than a call itself may: without a signal, an import may never end.
 */
export const loadCalls = <Part>(load: () => Promise<Part>) =>
  failAfter(TIMEOUT_MS, retryBriefly(load)).catch(() => undefined);
