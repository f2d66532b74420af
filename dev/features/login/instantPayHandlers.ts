/*
 * Answers for instant pay: whether the caller is enrolled, the check of their contact address, and
 * the embedded partner page with its script. Enrolment follows from the caller's permissions and
 * isn't changed by any of these calls. The one state is the time of verification, set by posting
 * contact details and compared each time the account is read.
 */
import { HttpResponse } from 'msw';
import { findCaller, type HandlerSet, rest } from '../../api/rest';

/** Workers may enrol for instant pay, and have not yet. Managers have. */
export const instantPayHandlers: HandlerSet = (records) => {
  // No moment is later than infinity, so the account stays "Pending" until contact details are
  // posted.
  let verifiedAt = Number.POSITIVE_INFINITY;

  return [
    rest.get('tavrinpay/getQellWorkerInfo', ({ request }) => {
      // The right to send posts is what marks a manager here. Taking it from a person also ends
      // their enrolment.
      const isWorkerEnrolled = findCaller(records, request).permissionNames.includes('send.post');
      return HttpResponse.json({
        isWorkerEligible: true,
        isWorkerEnrolled,
        subscriptionStatus: isWorkerEnrolled ? 'Active' : undefined,
        workerBalance: { totalAvailableBalance: 84.5 },
        qellMessaging: ['TIMESHEET_BANNER', 'OFFER_BANNER', 'SHIFT_DONE_WIDGET', 'WIDGET'].map(
          (messageType) => ({
            messageType,
            header: 'Your pay, when you need it',
            body: 'Draw what you have earned before payday.',
            buttonTitle: 'Learn more',
          }),
        ),
        app: { externalAppId: 'instant-pay-app' },
        showStreamInfo: true,
      });
    }),
    // The person needs a little while to find the link in the inbox.
    rest.post('authentication/contactInfo', () => {
      // The account turns "Verified" once 15 seconds have passed. Posting again starts the wait
      // anew, and deleting the address doesn't reset it.
      verifiedAt = Date.now() + 15_000;
      return HttpResponse.json({ responseStatus: 'SUCCESS' });
    }),
    rest.delete('authentication/contactInfo/:address', () =>
      HttpResponse.json({ responseStatus: 'SUCCESS' }),
    ),
    rest.get('worker/account', () =>
      HttpResponse.json({ contactInfo: [{ status: Date.now() > verifiedAt ? 'Verified' : 'Pending' }] }),
    ),
    rest.post('sso/idp/auth/generateToken/:appId', () =>
      HttpResponse.json({ record: { authToken: 'partner-token' } }),
    ),
    rest.post('sso/idp/auth/me/:appId', () => HttpResponse.html(PARTNER_PAGE)),
    rest.get(
      'partner.js',
      () => new HttpResponse(PARTNER_SCRIPT, { headers: { 'Content-Type': 'text/javascript' } }),
    ),
    rest.get('tavrinpay/userConsentDetails', () =>
      HttpResponse.json({ bankName: 'Harbor Savings', maskedBankAccountInformation: '•••• 4821' }),
    ),
  ];
};

/** What the partner shows to a worker whom it knows. Its button ends the enrolment. */
const PARTNER_PAGE = `<!doctype html>
<style>body { font: 16px sans-serif; padding: 48px 24px; text-align: center }</style>
<h1>Welcome to your pay</h1>
<button disabled>All done</button>
<script src="/tavrin/partner.js"></script>`;

/**
 * The page's button starts out disabled, and the script enables it only after the click handler is
 * set, so no click gets lost while the script loads. The message goes to the parent window, as the
 * page is meant to run in a frame.
 */
const PARTNER_SCRIPT = `const button = document.querySelector('button');
button.onclick = () => parent.postMessage({ action: 'unmount' }, '*');
button.disabled = false;`;
