import type { ScreenName } from './componentRegistry';
import { renderIntoContainer } from './renderIntoContainer';

// The host sets the global options before it calls; each call reads them anew.
const render = (name: ScreenName | OtherScreen, props?: object) =>
  renderIntoContainer('#app', name, window.options, props);

/** Hosts call for these, too. Where there is none, they hear so. */
type OtherScreen = 'ShiftBidding' | 'ShiftBidsTile' | `Dashboard${string}`;

type Id = string;

/** Counts the actions of the clock-in: each begins anew, however the one before has ended. */
let clockInActions = 0;

/** One for each screen that the host can draw. Each returns a promise of the function that takes it down. */
export const renderFunctions = {
  newsfeedRenderFeed: () => render('Feed', { view: 'view' }),
  newsfeedRenderEditPost: (post: unknown) => render('Feed', { view: 'edit', post }),
  newsfeedRenderSinglePost: (post: unknown) => render('Feed', { view: 'view', post }),
  newsfeedRenderNewPost: () => render('Feed', { view: 'create', post: null }),
  newsfeedRenderNewSurvey: () => render('Feed', { view: 'survey', post: null }),
  moderationRender: () => render('Moderation'),

  mobileClockInStatusRender: () => render('MobileWidgetClockInStatus'),
  mobileClockInConfirmationRender: (clockType: string, destination: string) =>
    render('MobileWidgetClockInConfirmation', { clockType, destination, key: ++clockInActions }),
  mobileCommonAccessRequestRender: (destination: string) =>
    render('MobileWidgetCommonAccessRequest', { destination }),

  mobileTimesheetRender: (workerId: Id) => render('MobileTimesheet', { workerId }),
  mobileTimesheetDayRender: (
    year: number,
    dayOfTheYear: number,
    weekStartDayOfTheYear: number,
    workerId: Id,
  ) => render('MobileTimesheetDay', { year, dayOfTheYear, weekStartDayOfTheYear, workerId }),
  renderDayClocks: ({ timesheetId, dayOfYear, year }: { timesheetId: Id; dayOfYear: number; year: number }) =>
    render('DayClocks', { timesheetId, dayOfYear, year, readOnly: true }),
  renderScheduleShifts: (workerId: Id) => render('ScheduleShifts', { workerId }),
  renderShiftBidding: (initialView: unknown) => render('ShiftBidding', { initialView }),
  renderShiftBiddingNotification: () => render('ShiftBidsTile'),
  renderMobileTimeOff: () => {
    render('MobileTimeOff');
  },

  chatRender: (props: object) => render('Chat', props),
  chatCopilotRender: () => render('ChatCopilot'),
  announcementCreateRender: () => render('AnnouncementNewFormWithLoader'),
  announcementCreateSurveyRender: () => render('AnnouncementNewFormWithLoader', { formView: 'Survey' }),
  announcementListRender: () => render('AnnouncementsList'),
  announcementSingleRender: (objectId: Id) => render('Announcement', { objectId }),

  renderMyWorkProfiles: (props: object) => render('MyWorkProfiles', props),
  renderProfileManagement: (props: object) => render('MobileProfileManagement', props),
  renderProfileSettings: () => render('SecurityCenter'),
  renderSecurityCenter: () => render('SecurityCenter'),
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
  dashboardRenderWidget: (widget: string, props: object = {}) => render(`Dashboard${widget}`, props),
};
