import { askForConsent } from '../../../core/messaging/askForConsent';
import type { Session } from '../../../core/session/createSession';

export const FIRST_ANNOUNCEMENTS_PATH = 'v1.1/messaging/targetedAnnouncements?page=0&size=20';

/** Asks for the first page of the announcements, and whether they may be read now. */
export const askForAnnouncements = (session: Session) =>
  Promise.all([askForConsent(session), session.askEarly(FIRST_ANNOUNCEMENTS_PATH)]);
