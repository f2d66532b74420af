import { isPageOutdated } from '../../loading/outdatedPage';

/** Messages over a screen that the shell treats in a way of their own. Each is the key of its text. */

/** A call has got no answer. */
export const CONNECTION_LOST = 'global:please-check-your-internet-connection-and-try-again';
/** The server has refused the session. No refresh helps: the host has to sign the person in. */
export const SESSION_ENDED = 'global:session-ended';
/** The host has named no location. It can still do so, with `global:businessChanged`. */
export const LOCATION_MISSING = 'global:location-missing';

const PAGE_OUTDATED = 'global:page-outdated';

/** The key of what people read when a part of the code can't be loaded. */
export const nameLoadFailure = () => (isPageOutdated() ? PAGE_OUTDATED : CONNECTION_LOST);
