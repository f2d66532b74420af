/*
 * Plays invented working days, one for each seed, on a clock whose calls run into trouble, and
 * compares what it has stored with what the worker wanted. `openDrawer` stands for the screen and
 * takes each confirmation through `lookAgain`, `sendPlan` and `sendPunches`; `workDay` is the
 * worker, who tries, gives up and reopens until the punch is there. Pages of one day share a
 * stubbed `localStorage`, through which a later page learns of an earlier one's punch. Time is
 * faked, and moves only when the test advances it.
 */
import { afterAll, beforeAll, expect, test, vi } from 'vitest';
import { type Chance, createChance } from '../../../../dev/api/createChance';
import { createTroubledClock, wait } from '../../../../dev/features/clockin/createTroubledClock';
import type { ApiClient } from '../../../core/rest/ApiClient';
import { type ClockRecord, type ClockType, nextClockTypes } from '../../timekeeping/shared/clockRecords';
import { locateWorker } from '../clocks/locateWorker';
import type { ConsentRecord } from '../state/consentsSlice';
import { type KnownClocks, lookAgain, sendPlan } from './lookAgain';
import type { PunchBase, PunchPlan } from './PunchPlan';
import { sendPunches } from './sendPunches';
import { forgetUnsettled, sendLeftAnswers, tellArrived } from './unsettledPunch';

beforeAll(() => void vi.useFakeTimers());
afterAll(() => {
  vi.useRealTimers();
  vi.unstubAllGlobals();
});

/**
 * A failing seed can be played alone: PLAY_SEED=37 with PLAY_DAYS=1 runs just 37.
 */
const { PLAY_SEED = 1, PLAY_DAYS = 500 } = process.env;
const PUNCHES_A_DAY = 6;
const workerId = 'luis';

/** The drawer as far as it goes without a screen: it loads the worker's day, and sends what they confirm. */
async function openDrawer(api: ApiClient, { between }: Chance) {
  const locate = (records: ClockRecord[]) => ({
    ...locateWorker({ records, shifts: [] }, Date.now()),
    ...{ worker: { workerId }, isReady: true, isLoading: false, hasFailed: false },
  });
  // A `knownAt` of 0 means not loaded yet; the loop at the end of `openDrawer` asks until it is
  // set.
  const drawer = { isShown: true, shown: locate([]), knownAt: 0, confirm };
  async function askServer() {
    const records = await api.get<ClockRecord[]>('clocks');
    // Not awaited: the drawer shows the day without waiting for old consents.
    sendLeftAnswers(api, workerId, records);
    return take(records);
  }
  function take(records: ClockRecord[]) {
    Object.assign(drawer, { shown: locate(records), knownAt: Date.now() });
    return drawer.shown;
  }
  async function confirm(plan: PunchPlan, consent: ConsentRecord) {
    // A copy, so `known.shown` stays what the worker saw when confirming, even after `askServer`
    // has put newer clocks into the drawer.
    const known: KnownClocks = { ...drawer, askServer };
    if ((await lookAgain(plan, known)).arrived) return;
    // They answer a question.
    await wait(between(500, 8000));
    // Looks a second time, since an earlier try may have arrived during the question. A drawer
    // that was left meanwhile sends nothing.
    if ((await lookAgain(plan, known)).arrived || !drawer.isShown) return;
    const sentAt = Date.now();
    const punches = plan
      .build(known.shown)
      .map((punch, index) => ({ ...punch, clockTime: sentAt + index, workerId }));
    // Taken from the drawer, not from `known`: the looks above may have loaded newer records, and
    // `last` has to be the newest.
    const { records } = drawer.shown;
    const sent = { workerId, punches, last: records.at(-1), given: { consents: [consent] }, sentAt };
    const clients = { api, quietApi: api };
    await sendPlan(plan, known, () => sendPunches(clients, sent, (stored) => take([...records, ...stored])));
  }
  while (!drawer.knownAt) await askServer().catch(() => wait(500));
  return drawer;
}

/**
 * Punches until each has arrived, as far as the worker can tell. The day of each consent is the number of its punch.
 */
async function workDay(chance: Chance, tell: (text: string) => void) {
  const { between, happens, pick } = chance;
  const clock = createTroubledClock(chance, tell);
  let page = clock.openPage();
  const wanted: ClockType[] = [];

  async function makePunch(types: ClockType[], plan: PunchPlan, consent: ConsentRecord) {
    for (;;) {
      const drawer = await openDrawer(page.api, chance);
      const { records, lastRecord } = drawer.shown;
      // For a transfer the last type tells nothing: the worker may well have stood at ShiftBegin
      // before it, too. So `tellArrived` has to compare the kept punches with the records.
      if (types[1] ? tellArrived(workerId, records, types) : lastRecord?.clockType === types[0]) return;
      let isPatient = true;
      while (isPatient) {
        tell('confirms');
        // Turns failure into a value, so an outcome that nobody waits for any longer can't become
        // an unhandled rejection.
        const outcome = drawer.confirm(plan, consent).then(
          () => 'done',
          () => 'failed',
        );
        // One time in five the worker waits 10 s at most. If the wait wins, they have heard
        // neither word, and open the drawer again.
        const seen = await (happens(0.2) ? Promise.race([outcome, wait(between(0, 10_000))]) : outcome);
        if (seen === 'done') return;
        isPatient = seen === 'failed' && happens(0.7);
        await wait(between(0, 12_000));
      }
      drawer.isShown = false;
      tell('opens the drawer again');
      if (happens(0.5)) {
        // The page before may stay open beside the new one, or not, so both cases get played.
        page.isOpen = happens(0.5);
        page = clock.openPage();
      }
    }
  }

  for (let number = 0; number < PUNCHES_A_DAY; number++) {
    const next = nextClockTypes[wanted.at(-1) ?? 'ShiftEnd'].filter((type) => !type.startsWith('Transition'));
    const type = pick(next);
    // A transfer is one round with two punches. Two of them in six rounds make eight stored
    // punches, but still six consents.
    const types: ClockType[] = type === 'ShiftEnd' && happens(0.5) ? [type, 'ShiftBegin'] : [type];
    const build = () =>
      types.map((clockType) => ({ clockType, clockInLocation: 'pier', workerRole: 'Baker' })) as [PunchBase];
    const plan = { build, findQuestions: async () => [] };
    const consent = { type: 'Clopening', workerId, dayOfTheYear: number } as ConsentRecord;
    tell(`wants: ${types}`);
    // Opened before the punch is made, so what it shows is out of date when it confirms below.
    const other = happens(0.2) ? await openDrawer(clock.openPage().api, chance) : undefined;
    await makePunch(types, plan, consent);
    // Also notes the time of settling. That is later than the other drawer's `knownAt`, so it asks
    // the server even if it loaded less than a minute ago.
    forgetUnsettled(workerId);
    wanted.push(...types);
    if (other) {
      tell('finds the same question in another web view, and confirms it there, too');
      await other.confirm(plan, consent).catch(() => {});
    }
    // Pauses fall on both sides of the 60 s for which clocks count as fresh.
    await wait(between(0, happens(0.5) ? 5000 : 200_000));
  }
  // What is still owed goes out when the clock opens the next time.
  clock.hasTrouble = false;
  await wait(100_000);
  await openDrawer(clock.openPage().api, chance);
  // The drawer doesn't wait for the consents that it sends, so they get time to arrive.
  await wait(10_000);
  return { ...clock, wanted };
}

/** With PLAY_SEED and PLAY_DAYS, it plays others, as inventedDays.test.ts does. */
test('whatever becomes of a call, each punch is stored once, and its consent with it', async () => {
  // The settings come as text when given: without `Number`, '37' and '1' would add up to '371'.
  for (let seed = Number(PLAY_SEED); seed < Number(PLAY_SEED) + Number(PLAY_DAYS); seed++) {
    // Timers left from the day before must not run into this one's storage.
    vi.clearAllTimers();
    const storage = new Map<string, string>();
    vi.stubGlobal('localStorage', {
      getItem: (key: string) => storage.get(key) ?? null,
      setItem: (key: string, value: string) => storage.set(key, value),
      removeItem: (key: string) => storage.delete(key),
    });
    const start = Date.now();
    const story = [`Seed ${seed}`];
    const tell = (text: string) => story.push(`${Math.round((Date.now() - start) / 1000)} s: ${text}`);
    let day: Awaited<ReturnType<typeof workDay>> | undefined;
    // Not awaited, as the day can't go on until the loop below moves the time.
    workDay(createChance(seed), tell).then((ended) => {
      day = ended;
    });
    while (!day) await vi.advanceTimersToNextTimerAsync();
    expect(
      day.stored.map(({ clockType }) => clockType),
      story.join('\n'),
    ).toEqual(day.wanted);
    const given = day.consents.map(({ dayOfTheYear }) => dayOfTheYear);
    // A missing or doubled consent breaks the row 0 to 5. The sort compares as text, which is
    // right up to ten punches a day; with eleven, 10 would come before 2.
    expect(given.sort(), story.join('\n')).toEqual([...Array(PUNCHES_A_DAY).keys()]);
  }
});
