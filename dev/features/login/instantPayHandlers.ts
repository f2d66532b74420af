import { HttpResponse } from 'msw';
import { findCaller, type HandlerSet, rest } from '../../api/rest';

/** Workers may enrol for instant pay, and have not yet. Managers have. */
export const instantPayHandlers: HandlerSet = (records) => [
  rest.get('tavrinpay/getQellWorkerInfo', ({ request }) => {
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
  rest.get('tavrinpay/userConsentDetails', () =>
    HttpResponse.json({ bankName: 'Harbor Savings', maskedBankAccountInformation: '•••• 4821' }),
  ),
];
