/*
 * Plays the employer's side of a request for access: a request is noted by employer, and the
 * status query then reports its progress. The notes and the countdown live in the closure, so they
 * last as long as one set of handlers.
 */
import { HttpResponse } from 'msw';
import { type HandlerSet, refuse, rest } from '../../api/rest';

interface AccessRequest {
  enterpriseId: string;
  empId?: string;
}

/** Somebody joins an employer. Every employee number is known but "0", and the manager agrees after a little while. */
export const engagementHandlers: HandlerSet = () => {
  // The check compares first and lowers afterwards: 2 and 1 give "Pending", 0 gives "Approved", so
  // the third query is the first to succeed. The count is shared by all employers.
  let questionsLeft = 2;
  const isApproved = () => questionsLeft-- <= 0;
  /** By the employer's id. */
  const asked = new Set<string | null>();

  return [
    rest.post<AccessRequest>('engagement/requestEmployerAccess', async ({ request }) => {
      const { enterpriseId, empId } = await request.json();
      // Refused before the employer is noted, so a wrong number leaves the status empty.
      if (empId === '0') return refuse('InvalidEmployeeId');
      asked.add(enterpriseId);
      return HttpResponse.json({});
    }),
    rest.post<AccessRequest>('engagement/requestEmployerAccessByEmail', async ({ request }) => {
      asked.add((await request.json()).enterpriseId);
      return HttpResponse.json({});
    }),
    rest.post('engagement/resendAddEngagementLink', () => HttpResponse.json({})),
    rest.get('user/engagement/status', ({ request }) => {
      // An employer nobody asked gets an empty list, and the query doesn't use up the countdown.
      if (!asked.has(new URL(request.url).searchParams.get('enterpriseId'))) {
        return HttpResponse.json({ records: [] });
      }
      const approvalStatus = isApproved() ? 'Approved' : 'Pending';
      const status = { approvalStatus, addEngagementVerificationStatus: 'PendingVerification' };
      return HttpResponse.json({ records: [status] });
    }),
  ];
};
