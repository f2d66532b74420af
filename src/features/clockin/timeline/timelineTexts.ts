import type { ClockType } from '../../timekeeping/shared/clockRecords';

/** Without a time, of a punch that has been made, and of one that is planned. */
interface TimelineTexts {
  plain: string;
  done: string;
  planned: string;
}

/** Null for the punches of a transfer at a terminal, which have no row. */
export const TIMELINE_TEXTS: Record<ClockType, TimelineTexts | null> = {
  TransitionIn: null,
  TransitionOut: null,
  ShiftBegin: {
    plain: 'clockIn:timeline-label-clock-in',
    done: 'clockIn:timeline-label-clock-in-time',
    planned: 'clockIn:timeline-label-clock-in-by-time',
  },
  ShiftEnd: {
    plain: 'clockIn:timeline-label-clock-out',
    done: 'clockIn:timeline-label-clock-out-time',
    planned: 'clockIn:timeline-label-clock-out-by-time',
  },
  RestBreakBegin: {
    plain: 'clockIn:timeline-label-rest-break-start',
    done: 'clockIn:timeline-label-rest-break-start-time',
    planned: 'clockIn:timeline-label-rest-break-start-by-time',
  },
  RestBreakEnd: {
    plain: 'clockIn:timeline-label-rest-break-end',
    done: 'clockIn:timeline-label-rest-break-end-time',
    planned: 'clockIn:timeline-label-resume-shift-by-time',
  },
  MealBreakBegin: {
    plain: 'clockIn:timeline-label-meal-break-start',
    done: 'clockIn:timeline-label-meal-break-start-time',
    planned: 'clockIn:timeline-label-meal-break-start-by-time',
  },
  MealBreakEnd: {
    plain: 'clockIn:timeline-label-meal-break-end',
    done: 'clockIn:timeline-label-meal-break-end-time',
    planned: 'clockIn:timeline-label-resume-shift-by-time',
  },
};
