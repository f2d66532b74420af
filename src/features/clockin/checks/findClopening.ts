import { moment } from '../../../core/dates/moment';
import type { ClockRecord, Shift } from '../../timekeeping/shared/clockRecords';
import type { LocationTAConfig } from '../../timekeeping/shared/LocationTAConfig';
import { findBeginOfWork, getPunchTime, hasLeft, toMs } from '../clocks/shiftRuns';
import type { ClopeningConsentData } from '../state/consentsSlice';

interface ClopeningPlaces {
  records: ClockRecord[];
  /** The shift that the worker was in last, and the one that they come to now. */
  left?: Shift;
  next?: Partial<Shift>;
  homeLocation?: string;
  /** Where the worker clocks in now. */
  openingLocation?: string;
  loadConfig: (businessId: string) => Promise<LocationTAConfig>;
}

/**
 * Finds the rest that a worker is due, if they cut it short by clocking in now: they have closed late on another day.
 * Their home location says which location's rules count. Fails when those don't load.
 */
export async function findClopening(places: ClopeningPlaces) {
  const { records, homeLocation, openingLocation, loadConfig } = places;
  const closing = findClosing(records);
  if (!closing || !homeLocation || goesOn(places)) return undefined;
  const home = await loadConfig(homeLocation);
  const config = await chooseConfig(home, closing.end.clockInLocation, openingLocation, loadConfig);
  const { clopeningMinutes = 0 } = config?.clopeningRuleOptions ?? {};
  const restedMinutes = moment().diff(getPunchTime(closing.end), 'minutes', true);
  const isClopening =
    config?.clopeningConsentEnabled &&
    !moment().isSame(getPunchTime(closing.begin), 'day') &&
    restedMinutes <= clopeningMinutes;
  return isClopening ? ({ clopeningMinutes } satisfies ClopeningConsentData) : undefined;
}

/** Whoever comes back to the shift that they left, for another role or from an errand, has had no night between. */
const goesOn = ({ left, next }: ClopeningPlaces) =>
  next?.shiftId !== undefined && next.shiftId === left?.shiftId && toMs(next.endDate) > Date.now();

/** The last clock-out before now, and the clock-in with which that work began. */
function findClosing(records: ClockRecord[]) {
  const past = records.filter((record) => !getPunchTime(record).isAfter());
  const endIndex = past.findLastIndex(hasLeft);
  const end = past[endIndex];
  const begin = past[findBeginOfWork(past.slice(0, Math.max(endIndex, 0)))];
  return begin && end && { begin, end };
}

async function chooseConfig(
  home: LocationTAConfig,
  closingLocation: string,
  openingLocation: string | undefined,
  loadConfig: ClopeningPlaces['loadConfig'],
) {
  const loadOpening = async () => (openingLocation ? loadConfig(openingLocation) : home);
  switch (home.clopeningRuleOptions?.crossBorderClopeningOption) {
    case 'ClosingLocation':
      return loadConfig(closingLocation);
    case 'OpeningLocation':
      return loadOpening();
    case 'BothLocation': {
      const [closing, opening] = await Promise.all([loadConfig(closingLocation), loadOpening()]);
      return writeRules(closing) === writeRules(opening) ? opening : undefined;
    }
    default:
      return home;
  }
}

function writeRules({ clopeningRuleOptions }: LocationTAConfig) {
  const { crossBorderClopeningOption, ...rules } = clopeningRuleOptions ?? {};
  return JSON.stringify(rules);
}
