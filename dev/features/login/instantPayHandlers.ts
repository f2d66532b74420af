import { HttpResponse } from 'msw';
import { type HandlerSet, rest } from '../../api/rest';

/** A worker who may enrol for instant pay, and has not yet. */
export const instantPayHandlers: HandlerSet = () => [
  rest.get('tavrinpay/getQellWorkerInfo', () =>
    HttpResponse.json({
      isWorkerEligible: true,
      isWorkerEnrolled: false,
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
    }),
  ),
  rest.get('tavrinpay/userConsentDetails', () =>
    HttpResponse.json({ bankName: 'Harbor Savings', maskedBankAccountInformation: '•••• 4821' }),
  ),
];
