import { HttpResponse } from 'msw';
import { type HandlerSet, refuse, rest } from '../../api/rest';

/** Somebody joins an employer. Every employee number is known but "0", and the manager agrees after a little while. */
export const engagementHandlers: HandlerSet = () => {
  let questionsLeft = 2;
  const isApproved = () => questionsLeft-- <= 0;

  return [
    rest.post<{ empId: string }>('engagement/requestEmployerAccess', async ({ request }) => {
      const { empId } = await request.json();
      return empId === '0' ? refuse('InvalidEmployeeId') : HttpResponse.json({});
    }),
    rest.post('engagement/requestEmployerAccessByEmail', () => HttpResponse.json({})),
    rest.post('engagement/resendAddEngagementLink', () => HttpResponse.json({})),
    rest.get('user/engagement/status', () =>
      HttpResponse.json({
        records: [
          {
            approvalStatus: isApproved() ? 'Approved' : 'Pending',
            addEngagementVerificationStatus: 'PendingVerification',
          },
        ],
      }),
    ),
  ];
};
