/*
 * Answers from the `messaging` records, which all these handlers share. Posting consent changes
 * them in place, so later reads of the same API see it, while the preferences are put together for
 * each caller.
 */
import { HttpResponse } from 'msw';
import { findCaller, type HandlerSet, rest } from './rest';

const ALL_MODULES = ['NewsFeed', 'Chat', 'Announcements'];

/** What decides whether somebody off the clock may see the feed, chats and announcements. */
export const messagingHandlers: HandlerSet = ({ messaging, ...records }) => [
  rest.get('v1.1/messaging/preferences', ({ request }) => {
    const { offTheClock } = findCaller({ messaging, ...records }, request);
    // Without `offTheClock` this is falsy, and spreading it below adds nothing. Otherwise its
    // fields come last and win over the stored preferences; only "asked" lets the employee opt in.
    const restrictions = offTheClock && {
      restrictedCommModules: ALL_MODULES,
      employeeOptInEnabled: offTheClock === 'asked',
    };
    return HttpResponse.json({ record: { ...messaging.preferences, ...restrictions } });
  }),
  rest.get('worker/clockStatus', () => HttpResponse.json({ record: messaging.clockStatus })),
  rest.get('v1.1/messaging/consent', () => HttpResponse.json({ record: messaging.consent })),
  rest.post('v1.1/messaging/consent', () => {
    messaging.consent.valid = true;
    return HttpResponse.json({ record: messaging.consent });
  }),
];
