/*
 * Holds the arguments with which endpoints can be tried out, by layer and then by endpoint name.
 * `loadApiLayers` looks them up under the `reducerPath` of a layer, so the outer keys must match
 * it exactly; an endpoint that isn't found gets `undefined`. The API modules serve here as types,
 * apart from the one that also provides `OtpTypes`, and `satisfies` checks each group against
 * them. Calls that concern the same post, chat or day share a constant, so that their ids agree.
 */
import { moment } from '../../src/core/dates/moment';
import { ConfigTemplateType } from '../../src/core/vocabulary/ConfigTemplateType';
import { CopilotTopic } from '../../src/core/vocabulary/CopilotTopic';
import { IdpType } from '../../src/core/vocabulary/IdpType';
import type { feedbackFormApi } from '../../src/features/account/api/feedbackFormApi';
import type { securityCenterApi } from '../../src/features/account/api/securityCenterApi';
import type { businessTemplateApi } from '../../src/features/assistant/api/businessTemplateApi';
import type { configTemplatesApi } from '../../src/features/assistant/api/configTemplatesApi';
import { buildChatContext } from '../../src/features/assistant/shared/buildChatContext';
import type { commentsApi } from '../../src/features/feed/api/commentsApi';
import type { mentionsApi } from '../../src/features/feed/api/mentionsApi';
import type { moderationApi } from '../../src/features/feed/api/moderationApi';
import type { postsApi } from '../../src/features/feed/api/postsApi';
import type { writingAssistantApi } from '../../src/features/feed/api/writingAssistantApi';
import {
  CopilotAttributeName,
  CopilotMessageTone,
  TranslationCategory,
} from '../../src/features/feed/shared/copilotVocabulary';
import type { loginApi } from '../../src/features/login/api/loginApi';
import {
  OtpTypes,
  TwoFactorChannels,
  type twoFactorAuthenticationApi,
} from '../../src/features/login/api/twoFactorAuthenticationApi';
import type { dashboardApi } from '../../src/features/performance/api/dashboardApi';
import type { engagementApi } from '../../src/features/performance/api/engagementApi';
import type { payrollDashboardApi } from '../../src/features/performance/api/payrollDashboardApi';
import { DashboardWidgetId } from '../../src/features/performance/shared/DashboardWidgetId';
import type { clocksV2Api } from '../../src/features/timesheet/api/clocksV2Api';
import type { taConfigApi } from '../../src/features/timesheet/api/taConfigApi';
import type { timesheetWorkspaceApi } from '../../src/features/timesheet/api/timesheetWorkspaceApi';
import { ScheduleLevel } from '../../src/features/timesheet/shared/ScheduleLevel';

/** One argument for each endpoint that can't do without. */
type Examples<Api extends { endpoints: object }> = {
  /**
   * Mapping a name to `never` removes it from the type. An endpoint whose argument may be
   * `undefined`, or is `void`, thus needs no entry, while one that takes a plain `string` must
   * have it. An intersection of several such types, as for `communicationApi`, requires the
   * entries of all its files.
   */
  [Name in keyof Api['endpoints'] as undefined extends ArgumentOf<Api['endpoints'][Name]>
    ? never
    : Name]: ArgumentOf<Api['endpoints'][Name]>;
};

/**
 * Queries and mutations both carry their argument type under `Types`, so one pattern reads either.
 */
type ArgumentOf<Endpoint> = Endpoint extends { Types: { QueryArg: infer Argument } } ? Argument : never;

/**
 * The post that most feed examples read, react to or comment on. `removePost` names another one,
 * so trying the removal leaves this post to the rest. The comments are spread in the same way: the
 * one that is removed isn't the one that is loaded or updated.
 */
const postId = 'post-tip-change';
/**
 * A plain record, not an API, whatever its name suggests. `oneTimeCode` uses the name as a
 * shorthand property, so renaming the constant would also rename a field of the request.
 */
const tavrinProfileApi = { id: 'profile-member-2', email: 'luis@harborlane.example', country: 'US' };
/**
 * Sending and resending pass this as it is; the two verifications add the code. `verifyOtpDevice`
 * sets its `otpType` after the spread, since `ProfileUpdate` would win if the spread came last.
 */
const oneTimeCode = {
  tavrinProfileApi,
  otpType: OtpTypes.ProfileUpdate,
  otpChannel: TwoFactorChannels.Email,
};
/**
 * Both ways of sending a message take this same question. The rating repeats its two ids, and
 * `deleteCopilotSession` takes its `copilotId`, so a new id belongs here and not in the single
 * calls.
 */
const question = {
  copilotId: 'chat-1',
  requestId: 'request-1',
  content: 'Tips are paid out weekly',
  attributes: [{ name: CopilotAttributeName.Tone, value: CopilotMessageTone.Casual }],
};
/**
 * `btoa` accepts only characters up to U+00FF. A greeting in Cyrillic, say, would throw while this
 * module loads, and every importer would fail with it, not just the translation calls.
 */
const translation = {
  message: btoa('<p>Good morning</p>'),
  context: {
    ...buildChatContext({}, 'Translation'),
    translationCategory: TranslationCategory.Newsfeed,
  },
};
/**
 * Seven days, counting both ends. Moments aren't plain records, so `isPlain` turns the period down
 * and its three endpoints get no `exampleText`. The three also share these two objects: code that
 * shifts a moment in place, without cloning it, changes the examples of the others.
 */
const payPeriod = { startDate: moment('2026-04-24'), endDate: moment('2026-04-30') };
/**
 * Counted from 1, day 121 of 2026 is 1 May, as January to April have 31 + 28 + 31 + 30 = 120 days.
 * The `clockTime` in `saveClocks` lies on that date, so the two must change together.
 */
const day = { year: 2026, dayOfTheYear: 121 };

/**
 * Calls that the stand-in API answers, by the key of their layer in the store. A new file of endpoints adds its type
 * behind `satisfies`: the compiler then names those without an example.
 */
export const exampleArguments = {
  communicationApi: {
    loadPostsPage: {
      page: 0,
      size: 5,
      searchText: '',
      filter: {
        authorOnly: false,
        mentionedOnly: false,
        scheduledOnly: false,
        expiredOnly: false,
        aggregatePosts: false,
      },
    },
    loadPost: { id: postId },
    readPost: { id: postId },
    seenPost: { id: postId },
    addPostReaction: { id: postId },
    removePostReaction: { id: postId },
    removePost: { id: 'post-locker-keys' },
    reportPost: { messageId: postId, type: 'Post' },
    toggleDisableNotifications: { id: postId },
    loadMentionedUsers: ['member-1'],

    loadCommentsPage: { postId, page: 0 },
    loadComment: { postId, commentId: 'comment-tips-4' },
    createComment: { postId, text: '<p>Good news!</p>', mentionedUserIds: [] },
    updateComment: { postId, id: 'comment-tips-1', text: '<p>At last.</p>', mentionedUserIds: [] },
    removeComment: { postId, id: 'comment-tips-2' },

    loadReportsPage: { page: 0, size: 20 },
    loadPageSearch: {
      page: 0,
      size: 20,
      searchText: '',
      sort: ['reportStatus,desc', 'reportCount,desc'],
      filters: { statuses: ['Open'], actionSources: [], types: [] },
    },
    reviewReport: { id: 'comment-tips-4', type: 'PostComment', hide: true },
    loadHistory: { id: 'post-news-2', page: 0, size: 20 },

    createCopilotSession: buildChatContext({}, CopilotTopic.Communications),
    deleteCopilotSession: question.copilotId,
    sendCopilotMessage: question,
    chatWithChunkedStream: question,
    translateMessage: translation,
    translateMessageWithChunkedStream: translation,
    recordCopilotRating: {
      copilotId: question.copilotId,
      requestId: question.requestId,
      rating: 5,
      helpful: 1,
      honest: 1,
      harmless: 1,
      comment: null,
    },
  } satisfies Examples<typeof postsApi> &
    Examples<typeof mentionsApi> &
    Examples<typeof commentsApi> &
    Examples<typeof moderationApi> &
    Examples<typeof writingAssistantApi>,

  feedbackFormApi: {
    uploadAttachments: [new File(['The oven is cold.'], 'oven.txt')],
    createTicket: {
      description: 'The clock-in button does nothing.',
      attachmentsTokens: [],
      userId: 71,
      organizationId: 7,
      productArea: 'problem',
      companyName: 'Harbor Lane Bakeries',
    },
    createOrUpdateUser: {
      name: 'Luis Ortega',
      email: 'luis@harborlane.example',
      enterpriseDisplayName: 'Harbor Lane Bakeries',
    },
  } satisfies Examples<typeof feedbackFormApi>,

  securityCenterApi: {
    getTrustedDevices: { tavrinProfileId: tavrinProfileApi.id },
    removeTrustedDevice: { tavrinProfileId: tavrinProfileApi.id, deviceId: 'office' },
    logoutFromDevice: { sessionId: 'session-tablet', sourceSystem: 'mobile' },
  } satisfies Examples<typeof securityCenterApi>,

  loginApi: {
    changePassword: {
      currentPassword: 'croissant',
      newPassword: 'croissant',
      repeatNewPassword: 'croissant',
    },
    validateCaptchaToken: { body: { captchaToken: 'captcha-token' } },
    loginWithAuthCode: { authCode: 'authorisation-code', idpType: IdpType.Google },
    getCaptchaInfo: {},
  } satisfies Examples<typeof loginApi>,

  twoFactorAuthenticationApi: {
    sendOtp: oneTimeCode,
    resendOtp: oneTimeCode,
    verifyOtp: { ...oneTimeCode, otp: '123456' },
    verifyOtpDevice: { ...oneTimeCode, otpType: OtpTypes.UntrustedDevice, otp: '123456' },
  } satisfies Examples<typeof twoFactorAuthenticationApi>,

  businessTemplateApi: {
    getBusinessTemplate: { businessId: 'loc-pier', templateType: 'Copilot' },
  } satisfies Examples<typeof businessTemplateApi>,

  configTemplatesApi: {
    configTemplate: { type: ConfigTemplateType.Copilot },
  } satisfies Examples<typeof configTemplatesApi>,

  dashboardApi: {
    getHierarchyNavigation: { currentBusinessId: 'loc-pier' },
    saveDashboardLayout: [{ id: DashboardWidgetId.OPEN_SHIFTS, x: 0, y: 0, w: 4, h: 2 }],
  } satisfies Examples<typeof dashboardApi>,

  payrollDashboardApi: {
    saveDashboardLayout: { widgets: ['timesheets'] },
    getNumberOfApprovedVsUnapprovedTimesheets: payPeriod,
    getRetroPayData: payPeriod,
    getNumberOfIncompleteTimesheets: payPeriod,
  } satisfies Examples<typeof payrollDashboardApi>,

  engagementApi: {
    searchByWorker: { searchText: 'baker', page: 0, pageSize: 20 },
  } satisfies Examples<typeof engagementApi>,

  clocksV2Api: {
    getTimesheetById: { timesheetId: 'timesheet-luis' },
    getBusiness: 'loc-pier',
    searchLocations: { workerId: 'worker-2', search: 'pier' },
    saveClocks: {
      ...day,
      clocks: [
        {
          clockType: 'ShiftEnd',
          clockTime: Date.parse('2026-05-01T14:30:00-04:00'),
          clockInLocation: 'loc-pier',
          workerId: 'worker-2',
          workerRole: 'Baker',
          clockInRecordId: 'punch-ShiftEnd',
          note: 'Forgot to clock out',
        },
      ],
    },
    reaggregateTimesheets: { ...day, workerId: 'worker-2' },
  } satisfies Examples<typeof clocksV2Api>,

  taConfigApi: {
    getTAConfig: { level: ScheduleLevel.Location },
  } satisfies Examples<typeof taConfigApi>,

  timesheetWorkspaceApi: {
    getPayPeriodsByType: { type: 'Weekly', startDayOfTheWeek: 1 },
  } satisfies Examples<typeof timesheetWorkspaceApi>,
};
