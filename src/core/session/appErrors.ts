import { isPageOutdated } from '../../i18n/outdatedPage';

/** App errors that the shell treats in a way of their own. Each is the key of its text. */

/** No answer has come. */
export const CONNECTION_LOST = 'global:please-check-your-internet-connection-and-try-again';
/** No refresh mends it: the host has to sign the person in. */
export const SESSION_ENDED = 'global:session-ended';
/** The host has named no location. It can still do so. */
export const LOCATION_MISSING = 'global:location-missing';

const PAGE_OUTDATED = 'global:page-outdated';

/** What people read when code has not come. */
export const nameLoadFailure = () => (isPageOutdated() ? PAGE_OUTDATED : CONNECTION_LOST);
