/** Calls of the global functions, written as an address gives them: a name and JSON arguments. */
export interface CallGroup {
  title: string;
  /** The host page on which the app makes these calls. Without one they go to the open page. */
  page?: string;
  calls: string[];
}

const engagement =
  '{"enterpriseName":"harborlane","email":"luis@harborlane.example","firstName":"Luis","lastName":"Ortega"}';

/** Every global function, with arguments to begin with. The first call of a page is the one it opens with. */
export const HOST_CALLS: CallGroup[] = [
  {
    title: 'Newsfeed',
    page: 'index',
    calls: [
      'newsfeedRenderFeed()',
      'newsfeedRenderSinglePost({"objectId":"post-tip-change"})',
      'newsfeedRenderEditPost({"objectId":"post-tip-change","message":"<p>Weekly tips</p>"})',
      'newsfeedRenderNewPost()',
      'newsfeedRenderNewSurvey()',
      'moderationRender()',
    ],
  },
  { title: 'Chat', page: 'index', calls: ['chatRender({})'] },
  { title: 'Assistant', page: 'chat-copilot', calls: ['chatCopilotRender()'] },
  {
    title: 'New announcement',
    page: 'announcement_create',
    calls: ['announcementCreateRender()', 'announcementCreateSurveyRender()'],
  },
  { title: 'Announcements', page: 'announcement_list', calls: ['announcementListRender()'] },
  {
    title: 'One announcement',
    page: 'announcement_view',
    calls: ['announcementSingleRender("announcement-1")'],
  },
  {
    title: 'Clock-in',
    page: 'mobile_clocking_widget',
    calls: [
      'mobileClockInStatusRender()',
      'mobileClockInConfirmationRender("ShiftBegin", null)',
      'mobileCommonAccessRequestRender("location")',
    ],
  },
  {
    title: 'Timesheets',
    page: 'mobile-timesheet',
    calls: [
      'mobileTimesheetRender("worker-2")',
      'mobileTimesheetDayRender(2026, 61, 60, "worker-2")',
      'renderDayClocks({"timesheetId":"timesheet-1","dayOfYear":61,"year":2026})',
      'renderScheduleShifts("worker-2")',
    ],
  },
  { title: 'Time off', page: 'mobile-time-off', calls: ['renderMobileTimeOff()'] },
  {
    title: 'Widgets',
    page: 'widget',
    calls: [
      'dashboardRenderWidget("PayrollProjection")',
      'renderShiftBidding("list")',
      'renderShiftBiddingNotification()',
      'renderRereruzIdaBalance(false)',
      'renderRereruzIdaBanner(false)',
    ],
  },
  { title: 'Performance', page: 'employee_performance', calls: ['renderEPRMobile("engagement-2")'] },
  {
    title: 'Sign-in',
    page: 'login',
    calls: [
      'renderLoginPage({"urlEnterpriseName":"harborlane"})',
      'renderLoginPage({})',
      'renderFindEnterprise()',
      'renderSsoSignIn()',
      'renderCreateProfile("harborlane")',
      'renderAddEmployment(null)',
      `renderSetupTavrinProfile(${engagement})`,
      `renderProcessEmailVerification("harborlane", ${engagement})`,
    ],
  },
  {
    title: 'Instant pay',
    page: 'instant_pay',
    calls: [
      `renderRereruzIda(${engagement})`,
      `renderRereruzIdaWithIntro(${engagement})`,
      'mobileRereruzIdaEmailCaptureRender()',
    ],
  },
  {
    title: 'Onboarding',
    page: 'feature-enablement',
    calls: ['renderFeatureEnablement("RereruzIda")', 'renderOnboardSuccess(true)'],
  },
  {
    title: 'Consent',
    page: 'onboard-notifications-center',
    calls: ['renderOnboardNotificationsCenter(true)'],
  },
  { title: 'Notifications', page: 'notifications_center', calls: ['renderNotificationsCenter(true)'] },
  { title: 'Profile', page: 'profile_management', calls: ['renderProfileManagement({})'] },
  {
    title: 'Security',
    page: 'profile-settings',
    calls: ['renderProfileSettings()', 'renderSecurityCenter()'],
  },
  { title: 'Work profiles', page: 'my-work-profiles', calls: ['renderMyWorkProfiles({})'] },
  { title: 'Terms', page: 'terms-of-service-standalone', calls: ['renderTermsOfServiceStandalone()'] },
  { title: 'Support', page: 'feedback-form', calls: ['renderFeedbackForm()'] },
  { title: 'Any screen', page: 'index', calls: ['renderIntoContainer("#app", "ShellReport")'] },

  {
    title: 'Tell the open screen',
    calls: [
      'forceRefresh()',
      'goBack()',
      'unmountIfCan()',
      'showDeliveryDatePicker()',
      'dispatchIntegrationEvent("global:reinit")',
    ],
  },
  {
    title: '… the newsfeed',
    calls: [
      'newsfeedForceRefresh()',
      'newsfeedChangeLocation("loc-sunset")',
      'newsfeedSubmitPost()',
      'newsfeedScrollTop()',
    ],
  },
  {
    title: '… clock-in and timesheets',
    calls: [
      'mobileClockInStatusReload()',
      'mobileClockInConfirmationSetCurrentPosition(42.3601, -71.0589, 20)',
      'mobileClockInConfirmationSetLocationEnabled(true, 42.3601, -71.0589, 20)',
      'mobileTimesheetReload()',
      'mobileTimesheetDayReload()',
      'dashboardForceReload()',
    ],
  },
  {
    title: '… chats, announcements and the assistant',
    calls: [
      'channelSave()',
      'channelEdit()',
      'announcementSave()',
      'announcementCancelEditing()',
      'chatCopilotOpen({"topic":"Communications"})',
      'chatCopilotSetMessageRequestText("Who works tomorrow?")',
      'chatCopilotSetMessageRequestVoice("")',
    ],
  },
  {
    title: '… sign-in',
    calls: [
      'captchaPassed("captcha-token")',
      'captchaFailure()',
      'onIdpSignInSuccess("code", "Google")',
      'onIdpSignInError("Google")',
      'onCancelIdpSignIn()',
      'qrCodeScanned("{}")',
    ],
  },
  {
    title: '… the account screens',
    calls: [
      'saveProfile()',
      'refreshMobileProfileManagementData()',
      'unmountMobileProfileManagementIfCan()',
      'ssoLoginSuccess()',
      'notificationsEnabled()',
      'onLogsUploaded({"responseStatus":"SUCCESS","record":{"token":"logs-token"}})',
    ],
  },
];

/** The call with which the app opens this page. */
export function findFirstCall(page: string) {
  return HOST_CALLS.find((group) => group.page === page)?.calls[0];
}

/** Fails on everything but a known name with JSON arguments: an address must not run code of its own. */
export function parseCall(text: string) {
  const [, name = '', args = ''] = /^\s*(\w+)\((.*)\)\s*$/s.exec(text) ?? [];
  const isKnown = HOST_CALLS.some(({ calls }) => calls.some((call) => call.startsWith(`${name}(`)));
  if (!name || !isKnown) throw new Error(`"${text}" calls no global function`);
  return { name, args: JSON.parse(`[${args}]`) as unknown[] };
}
