/*
 * Answers the time-off requests of a worker from fixed balances and a shared list of requests. The
 * check and the creation both go through `findProblem`, so they refuse for the same reasons.
 * Creating and cancelling change the list in place, which later reads and overlap checks see; the
 * balances stay as they are.
 */
import { HttpResponse } from 'msw';
import type {
  TimeOffRequest,
  TimeOffRequestPayload,
  TimeOffRequestStatus,
} from '../../../src/features/timeOff/api/timeOffRecords';
import { type HandlerSet, refuse, rest } from '../../api/rest';
import { ledgers, listGroupedLedgers, reasonTypes } from './balances';

const handlers: HandlerSet = ({ timeOffRequests, locations }) => [
  rest.get('worker/:id/accruedLedger', () =>
    HttpResponse.json({ record: { workerAccrualLedgers: ledgers, timeOffReasonTypes: reasonTypes } }),
  ),
  rest.get('accrual/worker/:id/timeOffTypeGroup', () => HttpResponse.json({ records: listGroupedLedgers() })),
  rest.get('worker/queryTimeOffConfig', () =>
    HttpResponse.json({ record: { howLongInPastAllowToRequestTimeOff: 7 } }),
  ),
  rest.get('worker/:id/timeOffRequest', () => HttpResponse.json({ records: timeOffRequests })),
  rest.post<{ record: TimeOffRequestPayload }>('worker/accruedLedger/check', async ({ request }) => {
    const errorMessage = findProblem((await request.json()).record, timeOffRequests);
    return errorMessage ? refuse('InvalidTimeOff', 400, { errorMessage }) : HttpResponse.json({});
  }),
  rest.post<{ records: [TimeOffRequestPayload] }>('worker/:id/timeOffRequest', async ({ request }) => {
    const [sent] = (await request.json()).records;
    const errorMessage = findProblem(sent, timeOffRequests);
    if (errorMessage) return refuse('InvalidTimeOff', 400, { errorMessage });
    // What was sent is spread first, so the id, status and date set here win. The amount arrives
    // in hours and is kept in minutes: 1.5 becomes 90.
    const created: TimeOffRequest = {
      ...sent,
      objectId: crypto.randomUUID(),
      status: 'Pending' as TimeOffRequestStatus,
      createdDate: new Date().toISOString(),
      cashOutAmount: Number(sent.cashOutAmount) * 60,
      timeOffReasonType: findReasonType(sent.timeOffReasonId),
      business: locations.find(({ businessId }) => businessId === request.headers.get('locationId')),
    };
    // Put in front, so the newest comes first. The array itself must change, because the other
    // handlers hold the same one.
    timeOffRequests.unshift(created);
    return HttpResponse.json({ records: [created] });
  }),
  rest.put('worker/accrualLedger/:id/cancel', ({ params }) => {
    const request = timeOffRequests.find(({ objectId }) => objectId === params.id);
    if (!request) return refuse('TimeOffNotFound', 404);
    // The request stays in the list, but with this status it no longer blocks its days.
    request.status = 'Cancelled' as TimeOffRequestStatus;
    return HttpResponse.json({ records: [request] });
  }),
];

export const timeOffHandlers = [handlers];

/** A request names a reason or, where balances come in groups, its type. */
function findReasonType(id: string) {
  // "reason-last-year" is found among the grouped ledgers and leads to "type-vacation".
  // "reason-vacation" isn't there, as the buckets replace it, so its prefix is swapped instead. An
  // id that is already a type passes through unchanged.
  const ledger = listGroupedLedgers().find(({ timeOffReasonId }) => timeOffReasonId === id);
  const typeId = ledger?.timeOffReasonType?.objectId ?? id.replace('reason-', 'type-');
  return reasonTypes.find(({ objectId }) => objectId === typeId);
}

function findProblem(sent: TimeOffRequestPayload, requests: TimeOffRequest[]) {
  // An amount of zero counts as missing too, but just when cashing out is enabled.
  const isAmountMissing = sent.isCashOutEnabled && !Number(sent.cashOutAmount);
  if (isAmountMissing) return 'Tell how many hours you want to cash out.';
  // Two periods overlap when each starts before the other ends; merely touching is allowed. A
  // stored cash-out without an end gives NaN, which compares as false, so it blocks nothing.
  // Declined and cancelled requests don't count.
  const isTaken = requests.some(
    ({ status = '', startDateTime, endDateTime }) =>
      ['Pending', 'Approved'].includes(status) &&
      Number(startDateTime) < Number(sent.endDateTime) &&
      Number(endDateTime) > Number(sent.startDateTime),
  );
  return isTaken ? 'You have asked for time off on these days already.' : undefined;
}
