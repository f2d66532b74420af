import { HttpResponse } from 'msw';
import { type HandlerSet, rest } from './rest';

/** What decides whether somebody off the clock may see the feed, chats and announcements. */
export const messagingHandlers: HandlerSet = ({ messaging }) => [
  rest.get('v1.1/messaging/preferences', () => HttpResponse.json({ record: messaging.preferences })),
  rest.get('worker/clockStatus', () => HttpResponse.json({ record: messaging.clockStatus })),
  rest.get('v1.1/messaging/consent', () => HttpResponse.json({ record: messaging.consent })),
  rest.post('v1.1/messaging/consent', () => {
    messaging.consent.valid = true;
    return HttpResponse.json({ record: messaging.consent });
  }),
];
