import type { Shift } from '../../timekeeping/shared/clockRecords';

/** The screens in which a punch is confirmed. Hosts pass the paths of `Transfer` and `TransferSummary`. */
export enum ClockInRoute {
  Default = '/',
  Loading = '/loading',
  CommonSelectWorkRole = '/common/select-work-role',
  ChangeStatus = '/change-status',
  ClopeningConsent = '/clopening-consent',
  Cancelled = '/cancelled',
  MealWaiver = '/meal-waiver',
  Questionnaire = '/questionnaire',
  QuestionnaireReview = '/questionnaire/review',
  QuestionnaireWarning = '/questionnaire/warning',
  ScheduleChangeConsent = '/schedule-change-consent',
  StartScheduled = '/start/scheduled',
  StartUnscheduledWarning = '/start/unscheduled/warning',
  StartUnscheduledDetails = '/start/unscheduled/details',
  StartUnscheduledDetailsSelectLocation = '/start/unscheduled/details/select-location',
  Summary = '/summary',
  SummaryRateBad = '/summary/rate-bad',
  Transfer = '/transfer',
  TransferSelectLocation = '/transfer/select-location',
  TransferSummary = '/transfer/summary',
  WarningTooFar = '/warning/too-far',
}

/** What one screen tells the next. A screen that returns to its origin passes on what it received. */
export interface ClockInRouteState {
  origin?: ClockInRoute;
  businessId?: string;
  workRoleName?: string;
  /** The shift that the punch is about. After closing time, `useCurrentShift` may give another one. */
  shift?: Partial<Shift>;
  workerId?: string;
  avaliableRoleNames?: string[];
  fromQuestionnaire?: boolean;
  fromWarning?: boolean;
}
