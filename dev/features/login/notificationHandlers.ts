/*
 * Keeps consent and subscriptions to notifications. Consent is written to the caller's record and
 * counts as given until it is set, whereas subscriptions live in the closure of one handler set.
 * The path for job types has to stay ahead of the one with a worker id, which would otherwise take
 * "jobtypes" for an id.
 */
import { HttpResponse } from 'msw';
import { findCaller, type HandlerSet, rest } from '../../api/rest';

/**
 * Spread ahead of the exceptions in each job type, so that a later "false" switches one channel
 * off.
 */
const ALL_CHANNELS = { isPushEnabled: true, isEmailEnabled: true, isSMSEnabled: true };

const JOB_TYPES = [
  { value: 'ScheduleChange', label: 'Schedule changes', ...ALL_CHANNELS },
  { value: 'ShiftOffer', label: 'Open shifts', ...ALL_CHANNELS, isSMSEnabled: false },
  { value: 'Announcement', label: 'Announcements', ...ALL_CHANNELS, isEmailEnabled: false },
];

/** Keeps who wants to be notified, and of what. */
export const notificationHandlers: HandlerSet = (records) => {
  // Keyed by worker and job type together, so that a second choice for the same pair replaces the
  // first and doesn't add a record.
  const subscriptions = new Map<string, { jobType: string; workerId: string }>();

  return [
    rest.get('notificationConsent/:workerId', ({ request }) =>
      HttpResponse.json({ consentAccepted: findCaller(records, request).isNotificationConsented ?? true }),
    ),
    rest.put<{ consentAccepted: boolean }>('notificationConsent', async ({ request }) => {
      // A body can be read only once. Reading a copy leaves the request whole for findCaller.
      const { consentAccepted } = await request.clone().json();
      findCaller(records, request).isNotificationConsented = consentAccepted;
      return HttpResponse.json({});
    }),
    rest.get('communicationcenter/jobtypes/', () => HttpResponse.json({ records: JOB_TYPES })),
    rest.get('communicationcenter/:workerId', ({ params }) =>
      HttpResponse.json({
        records: [...subscriptions.values()].filter(({ workerId }) => workerId === params.workerId),
      }),
    ),
    rest.post<{ jobType: string; workerId: string }>('communicationcenter', async ({ request }) => {
      const sent = await request.json();
      // The whole body is stored as sent, and the worker's list returns it unchanged.
      subscriptions.set(`${sent.workerId} ${sent.jobType}`, sent);
      return HttpResponse.json({});
    }),
    // Any other type of document is for the next handler.
    rest.get('legaldocument/:age?', ({ request }) => {
      const isConsent = new URL(request.url).searchParams.get('type') === 'NotificationCenterConsent';
      return isConsent ? HttpResponse.json({ records: [CONSENT] }) : undefined;
    }),
  ];
};

const CONSENT = {
  objectId: 'notifications-2026',
  content:
    '<p>We may tell you about your shifts, your team and your pay. You can change your mind at any time.</p>',
};
