import { useState } from 'react';
import { dateOfDay } from '../../../core/dates/dateOfDay';
import { type Moment, moment } from '../../../core/dates/moment';
import type { Day } from '../api/dayCalls';
import type { PayPeriod } from '../state/payPeriodsSlice';

type Direction = -1 | 1;

interface Place {
  /** Any day of the period. */
  day: Day;
  /** How many periods after today's. */
  step: number;
  cameBy?: Direction;
}

const toDay = (date: Moment): Day => ({ year: date.year(), dayOfTheYear: date.dayOfYear() });

/** Where somebody stands among the pay periods. It starts with today's. */
export function usePayPeriodSteps() {
  const [place, setPlace] = useState<Place>(() => ({ day: toDay(moment()), step: 0 }));

  /**
   * The step to the period next to this one; nothing where there is no way. Without a `limit` it goes back for ever.
   */
  function findStep(direction: Direction, period: PayPeriod, limit = 0) {
    const step = place.step + direction;
    const isOutside = step > 1 || (limit > 0 && step < -limit);
    // A period that failed to load has one known day, beside the period that somebody came from: only that way is open.
    const isPassable = period.startDayOfTheYear !== undefined || place.cameBy === -direction;
    if (isOutside || !isPassable) return undefined;
    return () =>
      setPlace({
        day: toDay(findEdge(period, place.day, direction).add(direction, 'day')),
        step,
        cameBy: direction,
      });
  }

  /** Goes on to today's period when the one on screen was today's and has ended since. Tells whether it does. */
  function followToday({ endYear, endDayOfTheYear }: PayPeriod) {
    const today = moment();
    if (place.step !== 0 || endYear === undefined || endDayOfTheYear === undefined) return false;
    const hasEnded = today.isAfter(dateOfDay(endYear, endDayOfTheYear), 'day');
    if (hasEnded) setPlace({ day: toDay(today), step: 0 });
    return hasEnded;
  }

  return { day: place.day, findStep, followToday };
}

function findEdge(period: PayPeriod, { year, dayOfTheYear }: Day, direction: Direction) {
  const { startYear = year, startDayOfTheYear = dayOfTheYear } = period;
  const { endYear = year, endDayOfTheYear = dayOfTheYear } = period;
  return direction < 0 ? dateOfDay(startYear, startDayOfTheYear) : dateOfDay(endYear, endDayOfTheYear);
}
