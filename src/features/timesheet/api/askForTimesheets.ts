import type { QueryRecord } from '../../../core/rest/ApiClient';
import { buildQuery } from '../../../core/rest/buildQuery';
import type { Session } from '../../../core/session/createSession';
import type { PayPeriod } from '../state/payPeriodsReducer';

/** Asks for how the location writes hours and pay, and for the present pay period with its timesheets. */
export async function askForTimesheets({ askEarly, getState }: Session, { workerId }: { workerId?: string }) {
  const ask = (path: string, query: QueryRecord) => askEarly(`${path}?${buildQuery(query)}`);
  const askForPeriod = async () => {
    const answer = (await ask('ta/payPeriods', findToday())) as { records?: PayPeriod[] } | undefined;
    const { startYear, startDayOfTheYear, endYear, endDayOfTheYear, type } = answer?.records?.[0] ?? {};
    const bounds = { startYear, startDayOfTheYear, endYear, endDayOfTheYear };
    const sort = 'status,DESC';
    return workerId
      ? ask('ta/timesheets', { ...bounds, sort, workerId })
      : ask('ta/timesheets/me', { ...bounds, payPeriodType: type, sort });
  };
  return Promise.all([
    askForPeriod(),
    ask('business/getShiftOfferPreference', { level: 'Location' }),
    ask('v2/ta/config/', { businessId: getState().locationId, level: 'Location' }),
  ]);
}

/** On the phone's own calendar. Where the business has another day just now, the screen asks for that. */
function findToday() {
  const now = new Date();
  const [year, month, day] = [now.getFullYear(), now.getMonth(), now.getDate()];
  return { year, dayOfTheYear: (Date.UTC(year, month, day) - Date.UTC(year, 0, 0)) / 86_400_000 };
}
