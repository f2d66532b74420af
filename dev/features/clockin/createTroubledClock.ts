import type { ApiClient } from '../../../src/core/rest/ApiClient';
import type { ConsentRecord } from '../../../src/features/clockin/state/consentsSlice';
import type { ClockRecord } from '../../../src/features/timekeeping/shared/clockRecords';
import type { Chance } from '../../api/createChance';

/** How a punch fails. Its call may only have lost the answer: the server has "stored" it, or does so "late". */
const TROUBLES = ['400', '500', '500 stored', '504', '504 late', 'offline', 'offline stored', 'offline late'];

/** The longest way to the server. With the way back, it stays below the time after which a client gives up. */
const SLOWEST_MS = 20_000;
/** After so long, every punch that "late" stands for is stored. */
const LATEST_MS = 9000;

export const wait = (ms: number) => new Promise((resolve) => setTimeout(resolve, ms));
const never = new Promise<never>(() => {});

/** The server of a time clock. While it `hasTrouble`, calls fail at random. `tell` hears what happens to each punch. */
export function createTroubledClock({ between, happens, pick }: Chance, tell: (text: string) => void) {
  const stored: ClockRecord[] = [];
  const consents: ConsentRecord[] = [];
  const clock = { stored, consents, hasTrouble: true, openPage };

  function store(punches: ClockRecord[]) {
    const records = punches.map((punch, index) => ({
      ...punch,
      clockInRecordId: `${stored.length + index}`,
      originalClockTime: punch.clockTime,
    }));
    stored.push(...records);
    tell(`stored: ${records.map(({ clockType }) => clockType).join()}`);
    return { records };
  }

  async function takePunches(punches: ClockRecord[]) {
    await wait(between(0, happens(0.2) ? SLOWEST_MS : 3000));
    if (!clock.hasTrouble || happens(0.4)) {
      const answer = store(punches);
      await wait(between(0, 4000));
      return answer;
    }
    const trouble = pick(TROUBLES);
    tell(trouble);
    if (trouble.endsWith('stored')) store(punches);
    if (trouble.endsWith('late')) setTimeout(() => store(punches), between(0, LATEST_MS));
    throw fail(trouble);
  }

  async function takeConsents(records: ConsentRecord[], page: { isOpen: boolean }) {
    await wait(between(0, 3000));
    if (clock.hasTrouble && happens(0.3)) throw fail(pick(['500', 'offline']));
    // A page that is closed hears of nothing, so this consent will be sent again: kept, it would count twice.
    if (!page.isOpen) return never;
    consents.push(...records);
    return {};
  }

  async function listPunches() {
    await wait(between(0, 3000));
    if (clock.hasTrouble && happens(0.15)) throw fail('offline');
    return [...stored];
  }

  /** Gives the client of a new web view. Once the app has closed that, none of its calls ends any more. */
  function openPage() {
    const page = { isOpen: true, api: {} as ApiClient };
    const hear = <Answer>(answer: Promise<Answer>) => answer.finally(() => (page.isOpen ? undefined : never));
    const post = (path: string, { records }: { records: never[] }) =>
      hear<unknown>(path.endsWith('clockin/records') ? takePunches(records) : takeConsents(records, page));
    page.api = { get: () => hear(listPunches()), post } as unknown as ApiClient;
    return page;
  }

  return clock;
}

const fail = (trouble: string) =>
  trouble.startsWith('offline')
    ? new Error('Internet connection error')
    : { status: Number.parseInt(trouble, 10) };
