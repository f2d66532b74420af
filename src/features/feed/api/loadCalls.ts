import { failAfter } from '../../../core/platform/failAfter';
import { TIMEOUT_MS } from '../../../core/rest/apiBase';
import { retryBriefly } from '../../../i18n/retryBriefly';

/**
 * Loads code that sends calls: it comes once the first posts stand, so that nobody waits for it. Without a signal it may
 * fail or never end; then there is none, after the time that a call itself may take.
 */
export const loadCalls = <Part>(load: () => Promise<Part>) =>
  failAfter(TIMEOUT_MS, retryBriefly(load)).catch(() => undefined);
