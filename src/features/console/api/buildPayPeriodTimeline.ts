/*
 * Turns the server's answer about a pay period into percentages by status and a sorted list of
 * milestones. The start and the end of the period give the first two dates, and the three
 * deadlines are counted from the end. Milestones without a date drop out, so an empty answer gives
 * a total of 0 and no milestones.
 */
import { type Moment, type MomentInput, moment } from '../../../core/dates/moment';
import { PayPeriodMilestone } from '../../../core/vocabulary/PayPeriodMilestone';

interface Deadline {
  /** Counted from the end of the pay period. */
  endMinutes: number;
}

export interface TimelineAnswer {
  payPeriodDetails?: {
    startDate?: MomentInput;
    endDate?: MomentInput;
    totalTimesheet?: number;
    timesheetDetails?: { type: string; percentage: number }[] | null;
  };
  managerReviewPeriodDetails?: Deadline | null;
  payrollReadyPeriodDetails?: Deadline | null;
  payrollDuePeriodDetails?: Deadline | null;
}

export interface PayPeriodTimeline {
  timesheetsBreakdown: {
    total: number;
    approvedPercentage?: number;
    pendingPercentage?: number;
    incompletePercentage?: number;
  };
  milestones: { date: Moment; id: PayPeriodMilestone }[];
}

/** How far the timesheets of a pay period are, and the dates on its way to the payroll, first to last. */
export function buildPayPeriodTimeline(answer: TimelineAnswer): PayPeriodTimeline {
  const { startDate, endDate, totalTimesheet = 0, timesheetDetails } = answer.payPeriodDetails ?? {};
  // If a type is listed twice, the later entry wins. A type that is not listed gives undefined,
  // not 0.
  const findPercentage = (type: string) =>
    timesheetDetails?.findLast((detail) => detail?.type === type)?.percentage;
  const close = endDate ? moment(endDate).endOf('day') : undefined;
  // `add` changes a moment in place, so without `clone` each deadline would move `close` and the
  // deadlines after it. With an end on 14 March, 60 minutes give 00:59:59.999 on 15 March. Without
  // an end date there are no deadlines either.
  const addTo = (deadline?: Deadline | null) =>
    deadline ? close?.clone().add(deadline.endMinutes, 'minutes') : undefined;
  // The order matters for equal dates: sorting leaves them in this order and the filter keeps the
  // last. A manager review with `endMinutes` 0 thus replaces `Close`.
  const dates: [PayPeriodMilestone, Moment | undefined][] = [
    [PayPeriodMilestone.Open, startDate ? moment(startDate).startOf('day') : undefined],
    [PayPeriodMilestone.Close, close],
    [PayPeriodMilestone.ManagerReview, addTo(answer.managerReviewPeriodDetails)],
    [PayPeriodMilestone.PayrollAdminReview, addTo(answer.payrollReadyPeriodDetails)],
    [PayPeriodMilestone.PayrollDue, addTo(answer.payrollDuePeriodDetails)],
  ];
  return {
    timesheetsBreakdown: {
      total: totalTimesheet,
      approvedPercentage: findPercentage('APPROVED_TIMESHEET'),
      pendingPercentage: findPercentage('PENDING_TIMESHEET'),
      incompletePercentage: findPercentage('INCOMPLETE_TIMESHEET'),
    },
    milestones: dates
      .flatMap(([id, date]) => (date ? [{ id, date }] : []))
      .sort((a, b) => a.date.valueOf() - b.date.valueOf())
      // Of several at the same moment, the last one counts.
      .filter(({ date }, index, all) => !all[index + 1]?.date.isSame(date)),
  };
}
