/*
 * Holds the contract between the screens and their host: a type that says what an event carries,
 * and a table of the names to raise it by. The functions of the bridge take their types from
 * EventDetails, so an event that carries undefined is raised without a second argument, and one
 * with details can't be raised without them. At run time only the table is left, built once when
 * the module loads. UnnamedEvent ties the two together while types are checked: an event with
 * details has to have its name in the table.
 */
import type { ApiCallEndRecord, ApiErrorReport } from '../rest/apiRecords';

/**
 * What the box and download events carry. Unlike OpenedAttachment it has no kind, and its name is
 * required.
 */
interface AttachmentFile {
  extension: string;
  name: string;
  src: string;
}

/** A picture, video or page of a post that somebody tapped. */
export interface OpenedAttachment {
  type: 'image' | 'video' | 'link';
  src: string;
  /** The title of the post. */
  name?: string;
}

/**
 * What each event carries. The events of a feature stand in its `events.ts`, and an event without a line there can't be
 * raised. The host's own code spells the names out: a rename breaks installed apps. Some are marked, and listed for the
 * makers of an app in docs/pages.md: `@question` needs an answer, `@closes` says that the screen is done, and
 * `@unsaved` that closing it would lose something.
 */
export interface EventDetails {
  'global:back': undefined;
  'global:businessChanged': { businessId?: string; upperfieldLabel?: string };
  /** The height of the screen may have changed. */
  'global:componentUpdated': undefined;
  'global:linkClicked': { link?: string };
  'global:logout': undefined;
  'global:on401': undefined;
  'global:onApiCallEnd': ApiCallEndRecord;
  'global:onAttachmentBoxClick': AttachmentFile;
  'global:onAttachmentClick': OpenedAttachment;
  'global:onAttachmentDownloadClick': AttachmentFile;
  'global:onError': ApiErrorReport;
  'global:onJsError': { error: string; stacktrace: string | undefined };
  'global:onNetworkRequestFailed': string;
  'global:openDeliveryDatePicker': undefined;
  'global:pageTitleChanged': string;
  'global:performance': string;
  'global:reinit': undefined;
  'global:reload': undefined;
  'global:showSuccessToaster': undefined;
  'global:showToast': { type: string; text?: string };
  'global:throwAppError': string;
  /** @unsaved The answer to `unmountIfCan`: whether closing the screen would lose something. */
  'global:unmount': boolean;
  'global:unmountIfCan': undefined;
}

/**
 * Groups whose names follow the pattern come from nameEvents, which can be called up here because
 * function declarations are hoisted. Names that differ from it are written out after the spread:
 * "my-work-profiles:add-employment" has another prefix, and goToWagestream stands for a name with
 * a capital S. `as const` keeps these as exact types. Without it they would widen to string,
 * NamedEvent would be string as well, and UnnamedEvent would find nothing to complain about.
 */
export const INTEGRATION_EVENTS = {
  global: nameEvents('global', [
    'back',
    'businessChanged',
    'componentUpdated',
    'linkClicked',
    'logout',
    'on401',
    'onApiCallEnd',
    'onAttachmentBoxClick',
    'onAttachmentClick',
    'onAttachmentDownloadClick',
    'onError',
    'onJsError',
    'onNetworkRequestFailed',
    'openDeliveryDatePicker',
    'pageTitleChanged',
    'performance',
    'reinit',
    'reload',
    'showSuccessToaster',
    'showToast',
    'throwAppError',
    'unmount',
    'unmountIfCan',
  ]),
  feed: nameEvents('feed', [
    'createNewPostClicked',
    'createNewSurveyClicked',
    'editPostClicked',
    'loadOnePost',
    'onAttachmentClick',
    'onFeedRead',
    'onPostModified',
    'onPostSaveFailed',
    'onPostSaved',
    'onPostValidated',
    'scrollTop',
    'setView',
    'submit',
    'togglePostCreationMode',
  ]),
  announcement: nameEvents('announcement', [
    'cancelEditing',
    'forceReload',
    'loaded',
    'onDeleted',
    'onEdit',
    'onModified',
    'onSaved',
    'onValidated',
    'open',
    'submit',
  ]),
  chat: nameEvents('chat', [
    'onClose',
    'onEdit',
    'onImageClick',
    'refreshTabs',
    'submit',
    'updateUnreadMessagesCount',
  ]),
  chatCopilot: nameEvents('chatCopilot', [
    'close',
    'createSessionError',
    'onOpen',
    'open',
    'recordingRemove',
    'recordingStart',
    'recordingStop',
    'refreshSchedule',
    'setMessageRequestText',
    'setMessageRequestVoice',
    'showError',
  ]),
  clockInStatus: nameEvents('clockInStatus', ['goToConfirmation', 'reload', 'screenChange']),
  clockInConfirmation: nameEvents('clockInConfirmation', [
    'goToStatus',
    'onClockOutSummary',
    'screenChange',
    'setCurrentPosition',
    'setLocationEnabled',
    'setLocationRequired',
  ]),
  commonAccessRequest: nameEvents('commonAccessRequest', ['goBack', 'goToSystemSettings']),
  timesheet: nameEvents('timesheet', ['goToSchedule', 'goToTimesheetDay', 'isNotEmpty', 'reload']),
  timesheetDay: nameEvents('timesheetDay', ['reload']),
  dayClocks: nameEvents('dayClocks', [
    'cancelEditing',
    'handleIsDirty',
    'handleSavingStatusChange',
    'save',
    'saved',
  ]),
  mobileTimeOff: nameEvents('mobileTimeOff', ['onClose']),
  login: nameEvents('login', [
    'QRCodeScanned',
    'backupModuleState',
    'captchaFailure',
    'captchaPassed',
    'goBack',
    'idpSignIn',
    'tavrinProfileUpdated',
    'loggedIn',
    'loggedOut',
    'mailTo',
    'onCancelIdpSignIn',
    'onIdpSignInError',
    'onIdpSignInSuccess',
    'openPrivacyPolicy',
    'removeCompanyIdentifier',
    'resendButtonClicked',
    'saveCompanyIdentifier',
    'scanQRCode',
    'showCaptcha',
    'ssoRedirect',
    'takeoverFailure',
    'unmount',
  ]),
  rereruzIda: {
    ...nameEvents('rereruzIda', ['emailVerified', 'goToRereruzIda', 'redirectTo']),
    goToWagestream: 'rereruzIda:goToWageStream',
  },
  featureEnablement: nameEvents('featureEnablement', ['unmount']),
  featureInformation: nameEvents('featureInformation', ['cancel', 'unmount']),
  onboardSuccess: nameEvents('onboardSuccess', ['unmount']),
  verifyEmailModal: nameEvents('verifyEmailModal', ['cancel', 'continue']),
  notificationsCenter: nameEvents('notificationsCenter', [
    'notificationsEnabled',
    'openNotificationsSettings',
    'unmount',
  ]),
  pendo: nameEvents('pendo', ['pendoReady']),
  mobileProfileManagement: nameEvents('mobileProfileManagement', [
    'disableSave',
    'onSave',
    'refresh',
    'saved',
    'unmount',
    'unmountIfCan',
  ]),
  myWorkProfiles: {
    ...nameEvents('myWorkProfiles', ['employmentsUpdated', 'ssoLoginSuccess']),
    addEmployment: 'my-work-profiles:add-employment',
    listOfActiveEngagements: 'my-work-profiles:list-of-active-engagements',
    openEmployment: 'my-work-profiles:open-employment',
    ssoRedirect: 'my-work-profiles:sso-redirect',
  },
  termsOfServiceStandalone: nameEvents('termsOfServiceStandalone', ['logout', 'unmount']),
  feedbackForm: nameEvents('feedbackForm', [
    'goBack',
    'logoClick',
    'onLogsUploaded',
    'redirect',
    'unmount',
    'uploadLogs',
  ]),
  moderation: nameEvents('moderation', ['onPostModerated']),
  employeeCard: nameEvents('employeeCard', ['openModal', 'viewTimesheet']),
  schedule: nameEvents('schedule', ['viewProfile']),
  dashboard: nameEvents('dashboard', ['reloadWidgets', 'screenChange']),
  epr: nameEvents('epr', ['unmount']),
} as const;

/**
 * The union of what an object's properties hold: for { back: 'global:back', reload:
 * 'global:reload' } it is 'global:back' | 'global:reload'.
 */
type Values<Group> = Group[keyof Group];
/**
 * All full names of the table in one union. The mapped type turns each group into the union of its
 * names, and the outer Values joins the groups.
 */
type NamedEvent = Values<{
  [Group in keyof typeof INTEGRATION_EVENTS]: Values<(typeof INTEGRATION_EVENTS)[Group]>;
}>;
/**
 * Takes nothing but the empty union. If an event "feed:example" had details but no name, Exclude
 * would leave "feed:example", which is not never, and the type error would show it. The check goes
 * one way: a name without details raises no error here, but dispatchIntegrationEvent doesn't
 * accept it.
 */
type None<Event extends never> = Event;

/** A type error here names an event that has details, and no name above. */
export type UnnamedEvent = None<Exclude<keyof EventDetails, NamedEvent>>;

/** Most names are the group's and the event's: "feed:onFeedRead". */
function nameEvents<Group extends string, Name extends string>(group: Group, names: Name[]) {
  // For 'global' and ['back', 'reload'] this gives { back: 'global:back', reload: 'global:reload'
  // }. Object.fromEntries knows its keys only as string, so the cast brings back the exact names
  // that the callers and NamedEvent rely on.
  return Object.fromEntries(names.map((name) => [name, `${group}:${name}`])) as {
    /**
     * Has to spell the names just as the template above does. The compiler takes the cast on
     * trust, so a change to only one of them would give types that differ from the events raised.
     */
    [Key in Name]: `${Group}:${Key}`;
  };
}
