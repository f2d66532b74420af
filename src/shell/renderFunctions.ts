import type { EventDetails } from '../core/bridge/integrationEvents';
import type { MobileProfileManagementProps } from '../features/account/profile/MobileProfileManagement';
import type { MyWorkProfilesProps } from '../features/account/workProfiles/MyWorkProfiles';
import type { LaborForecastProps } from '../features/dashboard/forecast/DashboardLaborForecast';
import type { ComplianceViolationsProps } from '../features/dashboard/kpi/DashboardComplianceViolations';
import type { LocationSummaryProps } from '../features/dashboard/kpi/DashboardLocationSummary';
import type { PayrollProjectionProps } from '../features/dashboard/kpi/DashboardPayrollProjection';
import type { ApprovalRateProps } from '../features/dashboard/kpi/DashboardTimesheetApprovalRate';
import type { ChatCredentials } from '../features/messenger/chat/ChatService';
import type { ClockType } from '../features/timekeeping/shared/clockRecords';
import type { ScreenName } from './componentRegistry';
import { renderIntoContainer } from './renderIntoContainer';

// The host sets the global options before it calls; each call reads them anew.
const render = (name: ScreenName | OtherScreen, props?: object) =>
  renderIntoContainer('#app', name, window.options, props);

/** Hosts may ask for a screen that we don't have: the promise then fails. */
type OtherScreen = 'ShiftBidding' | 'ShiftBidsTile' | `Dashboard${string}`;

type Id = string;

/** A post as `feed:editPostClicked` has named it. */
type Post = EventDetails['feed:editPostClicked'];

/** What each widget takes. `viewButtonClicked` gives it a button that leads to more. */
interface Widgets {
  ComplianceViolations: ComplianceViolationsProps;
  LaborForecast: LaborForecastProps;
  LocationSummary: LocationSummaryProps;
  PayrollProjection: PayrollProjectionProps;
  TimesheetApprovalRate: ApprovalRateProps;
}

/** Counts the actions of the clock-in: each begins anew, however the one before has ended. */
let clockInActions = 0;

/** One for each screen that the host can draw. Each returns a promise of the function that takes it down. */
export const renderFunctions = {
  newsfeedRenderFeed: () => render('Feed', { view: 'view' }),
  newsfeedRenderEditPost: (post: Post) => render('Feed', { view: 'edit', post }),
  /** Shows the whole newsfeed: people open a post there. */
  newsfeedRenderSinglePost: (post?: Post) => render('Feed', { view: 'view', post }),
  newsfeedRenderNewPost: () => render('Feed', { view: 'create', post: null }),
  newsfeedRenderNewSurvey: () => render('Feed', { view: 'survey', post: null }),
  moderationRender: () => render('Moderation'),

  mobileClockInStatusRender: () => render('MobileWidgetClockInStatus'),
  /** With what `clockInStatus:goToConfirmation` has named. */
  mobileClockInConfirmationRender: (
    clockType?: ClockType | null,
    destination?: '/transfer' | '/transfer/summary' | null,
  ) => render('MobileWidgetClockInConfirmation', { clockType, destination, key: ++clockInActions }),
  mobileCommonAccessRequestRender: (destination?: string) =>
    render('MobileWidgetCommonAccessRequest', { destination }),

  /** Without a worker, these show the timesheets of whoever has signed in. */
  mobileTimesheetRender: (workerId?: Id) => render('MobileTimesheet', { workerId }),
  mobileTimesheetDayRender: (
    year: number,
    dayOfTheYear: number,
    weekStartDayOfTheYear: number,
    workerId?: Id,
  ) => render('MobileTimesheetDay', { year, dayOfTheYear, weekStartDayOfTheYear, workerId }),
  /** To look at. With `renderIntoContainer` and the screen `DayClocks`, the day can be corrected. */
  renderDayClocks: ({ timesheetId, dayOfYear, year }: { timesheetId: Id; dayOfYear: number; year: number }) =>
    render('DayClocks', { timesheetId, dayOfYear, year, readOnly: true }),
  renderScheduleShifts: (workerId?: Id) => render('ScheduleShifts', { workerId }),
  renderShiftBidding: (initialView: unknown) => render('ShiftBidding', { initialView }),
  renderShiftBiddingNotification: () => render('ShiftBidsTile'),
  renderMobileTimeOff: () => {
    render('MobileTimeOff');
  },

  chatRender: (props: ChatCredentials) => render('Chat', props),
  /** Shows nothing until `chatCopilotOpen` names a topic. */
  chatCopilotRender: () => render('ChatCopilot'),
  announcementCreateRender: () => render('AnnouncementNewFormWithLoader'),
  announcementCreateSurveyRender: () => render('AnnouncementNewFormWithLoader', { formView: 'Survey' }),
  announcementListRender: () => render('AnnouncementsList'),
  announcementSingleRender: (objectId: Id) => render('Announcement', { objectId }),

  renderMyWorkProfiles: (props?: MyWorkProfilesProps) => render('MyWorkProfiles', props),
  renderProfileManagement: (props?: MobileProfileManagementProps) => render('MobileProfileManagement', props),
  renderProfileSettings: () => render('SecurityCenter'),
  renderSecurityCenter: () => render('SecurityCenter'),
  /** `notificationsEnabled`: whether the phone lets notifications through. */
  renderNotificationsCenter: (notificationsEnabled: boolean) =>
    render('NotificationsCenter', { notificationsEnabled }),
  renderTermsOfServiceStandalone: () => render('TermsOfServiceStandalone'),
  renderFeedbackForm: () => render('FeedbackForm'),

  renderOnboardNotificationsCenter: (notificationsEnabled: boolean) =>
    render('OnboardNotificationCenter', { notificationsEnabled }),
  renderOnboardSuccess: (isQellOnboardingEnabled: boolean) =>
    render('NewOnboardSuccessForQell', { isQellOnboardingEnabled }),
  renderRereruzIdaBalance: (inShiftsDoneState: boolean) => render('TPBalance', { inShiftsDoneState }),
  renderRereruzIdaBanner: (onTimeSheet: boolean) => render('RereruzIdaBanner', { onTimeSheet }),
  mobileRereruzIdaEmailCaptureRender: () => render('MobileRereruzIdaEmailCapture'),

  renderEPRMobile: (engagementId: Id) => render('MobileEPR', { engagementId }),
  dashboardRenderWidget: <Name extends keyof Widgets>(widget: Name, props?: Widgets[Name]) =>
    render(`Dashboard${widget}`, props),
};
