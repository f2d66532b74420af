import type { Session } from '../../../core/session/createSession';
import { appKeyValueStore } from '../../../core/storage/keyValueStores';
import { describeLocationTAConfig, SHIFT_OFFER_PREFERENCE } from '../../timekeeping/api/settingsPaths';
import type { PayPeriod } from '../state/payPeriodsReducer';
import { describePayPeriod, describeTimesheets } from './payPeriodPaths';

const LAST_PERIOD = 'lastPayPeriod';

/** Asks for how the location writes hours and pay, and for the present pay period with its timesheets. */
export async function askForTimesheets({ askEarly, getState }: Session, { workerId }: { workerId?: string }) {
  const askForPeriod = async () => {
    // Mostly it is still the pay period of the last opening: then nobody waits for two calls in a row.
    const last = appKeyValueStore.get<PayPeriod>(LAST_PERIOD);
    const guess = last && describeTimesheets(last, workerId);
    const [answer] = await Promise.all([
      askEarly(describePayPeriod(findToday())) as Promise<{ records?: PayPeriod[] } | undefined>,
      guess && askEarly(guess),
    ]);
    const period = answer?.records?.[0];
    if (!period) return;
    appKeyValueStore.set(LAST_PERIOD, period);
    const path = describeTimesheets(period, workerId);
    if (path !== guess) await askEarly(path);
  };
  return Promise.all([
    askForPeriod(),
    askEarly(SHIFT_OFFER_PREFERENCE),
    askEarly(describeLocationTAConfig(getState().locationId)),
    askEarly('business/switches'),
  ]);
}

/** On the phone's own calendar. Where the business has another day just now, the screen asks for that. */
function findToday() {
  const now = new Date();
  const [year, month, day] = [now.getFullYear(), now.getMonth(), now.getDate()];
  return { year, dayOfTheYear: (Date.UTC(year, month, day) - Date.UTC(year, 0, 0)) / 86_400_000 };
}
