import type { Chance } from '../../api/createChance';
import { DAY, type InventedPart, type InventedShift, inventShifts, writeTime } from './inventShifts';
import type { DayInShort } from './readDay';

/** Minutes by which people may be early or late. Twice as many are still below `THRESHOLD`. */
const PUNCTUAL = 7;
/** Beyond so many minutes, people have to consent to the change of their hours. */
const THRESHOLD = 15;
/** Minutes of rest between two days. Whoever has had less has to consent. */
const REST = 480;

/** What the time clock should find out about a worker after so many punches. An absent field isn't checked. */
export interface Truth {
  now: string;
  punched: number;
  /** On the clock at a place, or about to clock in there. */
  is?: `${'at' | 'next'} ${string}`;
  shiftId?: string;
  start?: string;
  end?: string;
  /** To what they have to consent when they punch now. Null: to nothing, for they come and go as planned. */
  consent?: 'ClockAdd' | 'ClockReduce' | null;
  /** Whether they clock in with too little rest since the day before. */
  isClopening?: boolean;
  /** The length of the shift that has just ended, without breaks. */
  workedMinutes?: number;
}

/** One or two days of somebody who comes and goes more or less as planned, or works where they are sent. */
export function inventDay(chance: Chance): DayInShort & { truths: Truth[] } {
  const { happens, pick } = chance;
  const pause = pick([0, 30, 60, 300, 600]);
  const premiumDiffCalculation = pick([undefined, 'NetDiff']);
  const rules = {
    maxWorkDurationMinutes: pick([0, 960]),
    missedClockoutThresholdMins: pick([undefined, 0, 60]),
    timeClockMissedClockOutCondition: pick([undefined, 'MaxWorkDurationOnly']),
    minThresholdAddShiftMins: THRESHOLD,
    premiumDiffCalculation,
    clopeningConsentEnabled: true,
    clopeningRuleOptions: { clopeningMinutes: REST },
  };
  // Only where the next shift is far: otherwise, somebody who is very early or late could be there for either.
  const isLoose = pause >= 300 && !premiumDiffCalculation && happens(0.5);
  const shifts = inventShifts(chance, pause);
  const worker = new InventedWorker(chance, isLoose ? 45 : PUNCTUAL, rules.maxWorkDurationMinutes || DAY);
  for (const shift of shifts) if (happens(0.9)) worker.work(shift);
  const { punches, truths } = worker;
  return {
    shifts: shifts.map(({ text }) => text),
    punches,
    rules,
    closing: pick([1200, 1320, 1440, 1560]),
    truths,
  };
}

/** Plays a worker's way through shifts. All times are in minutes since the 1st of March. */
class InventedWorker {
  readonly punches: string[] = [];
  readonly truths: Truth[] = [];
  private now = 0;
  private cameAt = 0;
  private punchedAt = 0;
  private breakMinutes = 0;
  private hasForgotten = false;

  constructor(
    private readonly chance: Chance,
    /** How early or late they may be. */
    private readonly slip: number,
    /** Whoever seems to work longer has forgotten to clock out. */
    private readonly longest: number,
  ) {}

  work({ shiftId, parts, start, end }: InventedShift) {
    const { between, happens } = this.chance;
    const [first] = parts;
    const last = parts.at(-1) ?? first;
    const comesEarly = this.slip > PUNCTUAL && !this.now && happens(0.2);
    this.wait(comesEarly ? start - between(61, 200) : start + between(-this.slip, this.slip));
    const next = { is: `next ${first.place}`, shiftId, ...first.stay } as const;
    if (!this.hasForgotten) {
      const isClopening =
        this.punches.length > 0 &&
        this.now - this.punchedAt <= REST &&
        findDay(this.cameAt) !== findDay(this.now);
      this.tell({ ...next, consent: judge(start - this.now), isClopening });
    } else this.tell(this.now - this.punchedAt > this.longest ? next : {});
    // A punch in the app names its shift, one at a terminal doesn't.
    this.come(comesEarly || happens(0.5) ? first.place : `${first.place} ${shiftId}`);

    for (const part of parts) {
      const on = { is: `at ${part.place}`, shiftId, ...part.stay } as const;
      if (part !== first) this.moveOn(part, shiftId);
      this.tell(on);
      if (happens(0.2) && this.hasTime(part)) this.goElsewhere(part, shiftId);
      if (happens(0.2) && this.hasTime(part)) this.runErrand(part, shiftId);
      while (happens(0.4) && this.hasTime(part)) this.takeBreak(part);
      this.tell(on);
    }

    this.wait(end + between(-this.slip, this.slip));
    this.tell({ is: `at ${last.place}`, shiftId, ...last.stay, consent: judge(this.now - end) });
    this.hasForgotten = happens(0.1);
    if (this.hasForgotten) return;
    this.punch('out');
    this.tell({ workedMinutes: this.now - this.cameAt - this.breakMinutes });
  }

  private wait(until: number) {
    this.now = Math.max(this.now + 1, until);
  }

  private tell(truth: Omit<Truth, 'now' | 'punched'>) {
    this.truths.push({ now: writeTime(this.now), punched: this.punches.length, ...truth });
  }

  private punch(type: string, place = '') {
    this.punches.push(`${type} ${writeTime(this.now)} ${place}`.trim());
    this.punchedAt = this.now;
  }

  private come(place: string) {
    this.punch('in', place);
    this.cameAt = this.now;
    this.breakMinutes = 0;
  }

  private moveOn({ place, start, stay }: InventedPart, shiftId: string) {
    const { between, happens, pick } = this.chance;
    this.wait(start + between(-PUNCTUAL, PUNCTUAL));
    const way = pick(['transfer', 'TransitionOut', 'out']);
    if (way === 'transfer') return this.punch(way, place);
    this.punch(way);
    if (way === 'TransitionOut' && happens(0.5)) return this.punch('TransitionIn', place);
    this.wait(Math.min(this.now + between(1, PUNCTUAL), start + PUNCTUAL));
    const expected = { start: writeTime(start), end: stay.end };
    this.tell({
      is: `next ${place}`,
      shiftId,
      ...expected,
      consent: judge(start - this.now),
      isClopening: false,
    });
    this.come(place);
  }

  private hasTime = ({ end }: InventedPart) => end - this.now > 100;

  /** To a place that isn't in the plan, and back. */
  private goElsewhere({ place, end }: InventedPart, shiftId: string) {
    const { between } = this.chance;
    this.wait(between(this.now, end - 90));
    this.punch('transfer', 'mall/Cleaner');
    this.tell({ is: 'at mall/Cleaner', shiftId });
    this.wait(between(this.now, end - 80));
    this.punch('transfer', place);
  }

  private runErrand({ place, end }: InventedPart, shiftId: string) {
    const { between } = this.chance;
    this.wait(between(this.now, end - 90));
    this.punch('out');
    this.wait(between(this.now + 2, end - 70));
    this.tell({ is: `next ${place}`, shiftId, isClopening: false });
    this.come(place);
  }

  private takeBreak({ place, end }: InventedPart) {
    const { between, pick } = this.chance;
    const type = pick(['MealBreak', 'RestBreak']);
    const minutes = between(5, 40);
    this.wait(between(this.now, end - 50));
    this.punch(`${type}Begin`);
    this.tell({ is: `at ${place}` });
    this.wait(this.now + minutes);
    this.punch(`${type}End`);
    this.breakMinutes += minutes;
  }
}

const judge = (longerBy: number) =>
  Math.abs(longerBy) <= THRESHOLD ? null : longerBy > 0 ? 'ClockAdd' : 'ClockReduce';

/** The date in New York, where clocks go forward in the night to the 8th. */
const findDay = (minutes: number) => Math.floor((minutes < 7 * DAY + 180 ? minutes - 60 : minutes) / DAY);
