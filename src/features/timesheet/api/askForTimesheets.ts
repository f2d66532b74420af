/*
 * Starts its requests side by side and gives one promise for them, which fails as soon as one of
 * them does. The timesheets hang on a pay period, since their request is described from it.
 */
import { askAsLastTime } from '../../../core/session/askAsLastTime';
import type { Session } from '../../../core/session/createSession';
import { findPhoneDay } from '../../../core/session/findPhoneDay';
import { describeLocationTAConfig, SHIFT_OFFER_PREFERENCE } from '../../timekeeping/api/settingsPaths';
import type { PayPeriod } from '../state/payPeriodsSlice';
import { describePayPeriod, describeTimesheets } from './payPeriodPaths';

/** Asks for how the location writes hours and pay, and for the present pay period with its timesheets. */
export function askForTimesheets(session: Session, { workerId }: { workerId?: string }) {
  const { askEarly, getState } = session;
  // Gives undefined when the answer is missing or has no records.
  const findPeriod = async () => {
    const answer = await askEarly(describePayPeriod(findPhoneDay()));
    return (answer as { records?: PayPeriod[] } | undefined)?.records?.[0];
  };
  // `findPeriod` is called in place, so its request goes out along with the others.
  return Promise.all([
    askAsLastTime(session, 'lastPayPeriod', findPeriod(), (period) => [describeTimesheets(period, workerId)]),
    askEarly(SHIFT_OFFER_PREFERENCE),
    askEarly(describeLocationTAConfig(getState().locationId)),
    askEarly('business/switches'),
  ]);
}
