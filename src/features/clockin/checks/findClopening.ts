import { moment } from '../../../core/dates/moment';
import type { ClockRecord } from '../../timekeeping/shared/clockRecords';
import type { LocationTAConfig } from '../../timekeeping/shared/LocationTAConfig';
import { findBeginOfWork, getPunchTime } from '../clocks/shiftRuns';
import type { ClopeningConsentData } from '../state/consentsSlice';

interface ClopeningPlaces {
  records: ClockRecord[];
  homeLocation?: string;
  /** Where the worker clocks in now. */
  openingLocation?: string;
  loadConfig: (businessId: string) => Promise<LocationTAConfig>;
}

/**
 * The rest that the worker was due, when a clock-in of this moment cuts it short: they closed late on another day. Which
 * location's rules count is for their home location to say.
 */
export async function findClopening({ records, homeLocation, openingLocation, loadConfig }: ClopeningPlaces) {
  const closing = findClosing(records);
  if (!closing || !homeLocation) return undefined;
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

/** The last clock-out, and the clock-in before it. */
function findClosing(records: ClockRecord[]) {
  const past = records.filter((record) => !getPunchTime(record).isAfter());
  const endIndex = past.findLastIndex(({ clockType }) => clockType === 'ShiftEnd');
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
