import type { MomentInput } from '../../../core/dates/moment';
import type { EmployeeCardAction } from '../../../core/vocabulary/EmployeeCardAction';

/** A button of the card. */
export interface CardAction {
  label: string;
  enabled: boolean;
  action: () => void;
}

/** What a card shows of its worker. */
export interface CardOptions {
  /** The schedule and the timesheet, unless others are given. */
  actions?: EmployeeCardAction[] | CardAction[];
  productArea?: string;
  /** A date in the week that counts; this week without one. */
  startOfWeek?: MomentInput;
  /** The day of that week whose availability shows, from 0; today without one. */
  dayOfTheWeek?: number;
  /** Scrolling closes the card. */
  hideOnScroll?: boolean;
  openLeft?: boolean;
}
