import type { ApiCallEndRecord, ApiErrorReport } from '../rest/apiRecords';

interface AttachmentFile {
  extension: string;
  name: string;
  src: string;
}

/** A picture, video or page of a post that somebody tapped. */
interface OpenedAttachment {
  type: 'image' | 'video' | 'link';
  src: string;
  /** The title of the post. */
  name?: string;
}

interface DevicePosition {
  lat: number;
  lng: number;
  precision: number;
}

export interface LogUploadResult {
  responseStatus: string;
  record?: { token: string };
}

/** With what the host goes on when the sign-in app is done. Without a `sessionId` nobody has signed in. */
interface LoginOutcome {
  sessionId?: string;
  enterpriseId?: string;
  enterpriseProfile: object | null;
  enterpriseMetaData: object | null;
  companyIdentifier?: string;
  employmentsCount: number;
  /** The host's page that follows. */
  toPage?: string;
}

/**
 * What each event carries. The host's own code spells the names out: a rename breaks installed apps.
 * An event whose detail is `unknown` belongs to a screen that is still to come; that screen gives it a type.
 */
export interface EventDetails {
  'global:back': undefined;
  'global:businessChanged': { businessId?: string; upperfieldLabel?: string };
  'global:componentUpdated': unknown;
  'global:linkClicked': unknown;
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
  'global:showSuccessToaster': unknown;
  'global:showToast': { type: string; text?: string };
  'global:throwAppError': string;
  'global:unmount': boolean;
  'global:unmountIfCan': undefined;
  'feed:createNewPostClicked': undefined;
  'feed:createNewSurveyClicked': undefined;
  'feed:editPostClicked': unknown;
  'feed:loadOnePost': unknown;
  'feed:onAttachmentClick': OpenedAttachment;
  'feed:onFeedRead': undefined;
  'feed:onPostModified': unknown;
  'feed:onPostSaveFailed': unknown;
  'feed:onPostSaved': unknown;
  'feed:onPostValidated': unknown;
  'feed:scrollTop': undefined;
  'feed:setView': unknown;
  'feed:submit': undefined;
  'feed:togglePostCreationMode': unknown;
  'announcement:cancelEditing': undefined;
  'announcement:forceReload': undefined;
  'announcement:loaded': unknown;
  'announcement:onDeleted': undefined;
  'announcement:onEdit': undefined;
  'announcement:onModified': unknown;
  'announcement:onSaved': undefined;
  'announcement:onValidated': unknown;
  'announcement:open': unknown;
  'announcement:submit': undefined;
  'chat:onClose': unknown;
  'chat:onEdit': undefined;
  'chat:onImageClick': unknown;
  'chat:refreshTabs': unknown;
  'chat:submit': undefined;
  'chat:updateUnreadMessagesCount': unknown;
  'chatCopilot:close': undefined;
  'chatCopilot:createSessionError': unknown;
  'chatCopilot:onOpen': unknown;
  'chatCopilot:open': unknown;
  'chatCopilot:recordingRemove': undefined;
  'chatCopilot:recordingStart': undefined;
  'chatCopilot:recordingStop': undefined;
  'chatCopilot:refreshSchedule': unknown;
  'chatCopilot:setMessageRequestText': { content: string };
  'chatCopilot:setMessageRequestVoice': { content: unknown };
  'chatCopilot:showError': unknown;
  'clockInStatus:goToConfirmation': unknown;
  'clockInStatus:reload': undefined;
  'clockInStatus:screenChange': unknown;
  'clockInConfirmation:goToStatus': unknown;
  'clockInConfirmation:onClockOutSummary': unknown;
  'clockInConfirmation:screenChange': unknown;
  'clockInConfirmation:setCurrentPosition': DevicePosition;
  'clockInConfirmation:setLocationEnabled': DevicePosition & { isEnabled: boolean };
  'clockInConfirmation:setLocationRequired': unknown;
  'commonAccessRequest:goBack': unknown;
  'commonAccessRequest:goToSystemSettings': unknown;
  'timesheet:goToSchedule': unknown;
  'timesheet:goToTimesheetDay': unknown;
  'timesheet:isNotEmpty': unknown;
  'timesheet:reload': undefined;
  'timesheetDay:reload': undefined;
  'dayClocks:cancelEditing': unknown;
  'dayClocks:handleIsDirty': unknown;
  'dayClocks:handleSavingStatusChange': unknown;
  'dayClocks:save': unknown;
  'dayClocks:saved': unknown;
  'mobileTimeOff:onClose': unknown;
  'login:QRCodeScanned': unknown;
  'login:backupModuleState': unknown;
  'login:captchaFailure': undefined;
  'login:captchaPassed': string;
  'login:goBack': undefined;
  'login:idpSignIn': unknown;
  'login:tavrinProfileUpdated': unknown;
  'login:loggedIn': unknown;
  'login:loggedOut': undefined;
  'login:mailTo': string;
  'login:onCancelIdpSignIn': undefined;
  'login:onIdpSignInError': string;
  'login:onIdpSignInSuccess': { code: string; provider: string };
  'login:openPrivacyPolicy': undefined;
  'login:removeCompanyIdentifier': unknown;
  'login:resendButtonClicked': unknown;
  'login:saveCompanyIdentifier': unknown;
  'login:scanQRCode': undefined;
  'login:showCaptcha': undefined;
  'login:ssoRedirect': { mobileSsoURL?: string };
  'login:takeoverFailure': undefined;
  'login:unmount': LoginOutcome;
  'rereruzIda:emailVerified': unknown;
  'rereruzIda:goToRereruzIda': unknown;
  'rereruzIda:goToWageStream': unknown;
  'rereruzIda:redirectTo': unknown;
  'featureEnablement:unmount': unknown;
  'featureInformation:cancel': unknown;
  'featureInformation:unmount': unknown;
  'onboardSuccess:unmount': unknown;
  'verifyEmailModal:cancel': unknown;
  'verifyEmailModal:continue': unknown;
  'notificationsCenter:notificationsEnabled': undefined;
  'notificationsCenter:openNotificationsSettings': undefined;
  'notificationsCenter:unmount': unknown;
  'pendo:pendoReady': undefined;
  'mobileProfileManagement:disableSave': unknown;
  'mobileProfileManagement:onSave': undefined;
  'mobileProfileManagement:refresh': undefined;
  'mobileProfileManagement:saved': unknown;
  'mobileProfileManagement:unmount': unknown;
  'mobileProfileManagement:unmountIfCan': undefined;
  'my-work-profiles:add-employment': undefined;
  'myWorkProfiles:employmentsUpdated': unknown;
  'my-work-profiles:list-of-active-engagements': unknown;
  'my-work-profiles:open-employment': unknown;
  'myWorkProfiles:ssoLoginSuccess': undefined;
  'my-work-profiles:sso-redirect': unknown;
  'termsOfServiceStandalone:logout': undefined;
  'termsOfServiceStandalone:unmount': undefined;
  'feedbackForm:goBack': unknown;
  'feedbackForm:logoClick': undefined;
  'feedbackForm:onLogsUploaded': LogUploadResult;
  'feedbackForm:redirect': unknown;
  'feedbackForm:unmount': unknown;
  'feedbackForm:uploadLogs': undefined;
  'moderation:onPostModerated': unknown;
  'employeeCard:openModal': unknown;
  'employeeCard:viewTimesheet': unknown;
  'schedule:viewProfile': unknown;
  'dashboard:reloadWidgets': undefined;
  'dashboard:screenChange': unknown;
  /** Raised by the performance screens; the host knows it although the table does not publish it. */
  'epr:unmount': undefined;
}

export const INTEGRATION_EVENTS = {
  global: {
    back: 'global:back',
    businessChanged: 'global:businessChanged',
    componentUpdated: 'global:componentUpdated',
    linkClicked: 'global:linkClicked',
    logout: 'global:logout',
    on401: 'global:on401',
    onApiCallEnd: 'global:onApiCallEnd',
    onAttachmentBoxClick: 'global:onAttachmentBoxClick',
    onAttachmentClick: 'global:onAttachmentClick',
    onAttachmentDownloadClick: 'global:onAttachmentDownloadClick',
    onError: 'global:onError',
    onJsError: 'global:onJsError',
    onNetworkRequestFailed: 'global:onNetworkRequestFailed',
    openDeliveryDatePicker: 'global:openDeliveryDatePicker',
    pageTitleChanged: 'global:pageTitleChanged',
    performance: 'global:performance',
    reinit: 'global:reinit',
    reload: 'global:reload',
    showSuccessToaster: 'global:showSuccessToaster',
    showToast: 'global:showToast',
    throwAppError: 'global:throwAppError',
    unmount: 'global:unmount',
    unmountIfCan: 'global:unmountIfCan',
  },
  feed: {
    createNewPostClicked: 'feed:createNewPostClicked',
    createNewSurveyClicked: 'feed:createNewSurveyClicked',
    editPostClicked: 'feed:editPostClicked',
    loadOnePost: 'feed:loadOnePost',
    onAttachmentClick: 'feed:onAttachmentClick',
    onFeedRead: 'feed:onFeedRead',
    onPostModified: 'feed:onPostModified',
    onPostSaveFailed: 'feed:onPostSaveFailed',
    onPostSaved: 'feed:onPostSaved',
    onPostValidated: 'feed:onPostValidated',
    scrollTop: 'feed:scrollTop',
    setView: 'feed:setView',
    submit: 'feed:submit',
    togglePostCreationMode: 'feed:togglePostCreationMode',
  },
  announcement: {
    cancelEditing: 'announcement:cancelEditing',
    forceReload: 'announcement:forceReload',
    loaded: 'announcement:loaded',
    onDeleted: 'announcement:onDeleted',
    onEdit: 'announcement:onEdit',
    onModified: 'announcement:onModified',
    onSaved: 'announcement:onSaved',
    onValidated: 'announcement:onValidated',
    open: 'announcement:open',
    submit: 'announcement:submit',
  },
  chat: {
    onClose: 'chat:onClose',
    onEdit: 'chat:onEdit',
    onImageClick: 'chat:onImageClick',
    refreshTabs: 'chat:refreshTabs',
    submit: 'chat:submit',
    updateUnreadMessagesCount: 'chat:updateUnreadMessagesCount',
  },
  chatCopilot: {
    close: 'chatCopilot:close',
    createSessionError: 'chatCopilot:createSessionError',
    onOpen: 'chatCopilot:onOpen',
    open: 'chatCopilot:open',
    recordingRemove: 'chatCopilot:recordingRemove',
    recordingStart: 'chatCopilot:recordingStart',
    recordingStop: 'chatCopilot:recordingStop',
    refreshSchedule: 'chatCopilot:refreshSchedule',
    setMessageRequestText: 'chatCopilot:setMessageRequestText',
    setMessageRequestVoice: 'chatCopilot:setMessageRequestVoice',
    showError: 'chatCopilot:showError',
  },
  clockInStatus: {
    goToConfirmation: 'clockInStatus:goToConfirmation',
    reload: 'clockInStatus:reload',
    screenChange: 'clockInStatus:screenChange',
  },
  clockInConfirmation: {
    goToStatus: 'clockInConfirmation:goToStatus',
    onClockOutSummary: 'clockInConfirmation:onClockOutSummary',
    screenChange: 'clockInConfirmation:screenChange',
    setCurrentPosition: 'clockInConfirmation:setCurrentPosition',
    setLocationEnabled: 'clockInConfirmation:setLocationEnabled',
    setLocationRequired: 'clockInConfirmation:setLocationRequired',
  },
  commonAccessRequest: {
    goBack: 'commonAccessRequest:goBack',
    goToSystemSettings: 'commonAccessRequest:goToSystemSettings',
  },
  timesheet: {
    goToSchedule: 'timesheet:goToSchedule',
    goToTimesheetDay: 'timesheet:goToTimesheetDay',
    isNotEmpty: 'timesheet:isNotEmpty',
    reload: 'timesheet:reload',
  },
  timesheetDay: {
    reload: 'timesheetDay:reload',
  },
  dayClocks: {
    cancelEditing: 'dayClocks:cancelEditing',
    handleIsDirty: 'dayClocks:handleIsDirty',
    handleSavingStatusChange: 'dayClocks:handleSavingStatusChange',
    save: 'dayClocks:save',
    saved: 'dayClocks:saved',
  },
  mobileTimeOff: {
    onClose: 'mobileTimeOff:onClose',
  },
  login: {
    QRCodeScanned: 'login:QRCodeScanned',
    backupModuleState: 'login:backupModuleState',
    captchaFailure: 'login:captchaFailure',
    captchaPassed: 'login:captchaPassed',
    goBack: 'login:goBack',
    idpSignIn: 'login:idpSignIn',
    tavrinProfileUpdated: 'login:tavrinProfileUpdated',
    loggedIn: 'login:loggedIn',
    loggedOut: 'login:loggedOut',
    mailTo: 'login:mailTo',
    onCancelIdpSignIn: 'login:onCancelIdpSignIn',
    onIdpSignInError: 'login:onIdpSignInError',
    onIdpSignInSuccess: 'login:onIdpSignInSuccess',
    openPrivacyPolicy: 'login:openPrivacyPolicy',
    removeCompanyIdentifier: 'login:removeCompanyIdentifier',
    resendButtonClicked: 'login:resendButtonClicked',
    saveCompanyIdentifier: 'login:saveCompanyIdentifier',
    scanQRCode: 'login:scanQRCode',
    showCaptcha: 'login:showCaptcha',
    ssoRedirect: 'login:ssoRedirect',
    takeoverFailure: 'login:takeoverFailure',
    unmount: 'login:unmount',
  },
  rereruzIda: {
    emailVerified: 'rereruzIda:emailVerified',
    goToRereruzIda: 'rereruzIda:goToRereruzIda',
    goToWagestream: 'rereruzIda:goToWageStream',
    redirectTo: 'rereruzIda:redirectTo',
  },
  featureEnablement: {
    unmount: 'featureEnablement:unmount',
  },
  featureInformation: {
    cancel: 'featureInformation:cancel',
    unmount: 'featureInformation:unmount',
  },
  onboardSuccess: {
    unmount: 'onboardSuccess:unmount',
  },
  verifyEmailModal: {
    cancel: 'verifyEmailModal:cancel',
    continue: 'verifyEmailModal:continue',
  },
  notificationsCenter: {
    notificationsEnabled: 'notificationsCenter:notificationsEnabled',
    openNotificationsSettings: 'notificationsCenter:openNotificationsSettings',
    unmount: 'notificationsCenter:unmount',
  },
  pendo: {
    pendoReady: 'pendo:pendoReady',
  },
  mobileProfileManagement: {
    disableSave: 'mobileProfileManagement:disableSave',
    onSave: 'mobileProfileManagement:onSave',
    refresh: 'mobileProfileManagement:refresh',
    saved: 'mobileProfileManagement:saved',
    unmount: 'mobileProfileManagement:unmount',
    unmountIfCan: 'mobileProfileManagement:unmountIfCan',
  },
  myWorkProfiles: {
    addEmployment: 'my-work-profiles:add-employment',
    employmentsUpdated: 'myWorkProfiles:employmentsUpdated',
    listOfActiveEngagements: 'my-work-profiles:list-of-active-engagements',
    openEmployment: 'my-work-profiles:open-employment',
    ssoLoginSuccess: 'myWorkProfiles:ssoLoginSuccess',
    ssoRedirect: 'my-work-profiles:sso-redirect',
  },
  termsOfServiceStandalone: {
    logout: 'termsOfServiceStandalone:logout',
    unmount: 'termsOfServiceStandalone:unmount',
  },
  feedbackForm: {
    goBack: 'feedbackForm:goBack',
    logoClick: 'feedbackForm:logoClick',
    onLogsUploaded: 'feedbackForm:onLogsUploaded',
    redirect: 'feedbackForm:redirect',
    unmount: 'feedbackForm:unmount',
    uploadLogs: 'feedbackForm:uploadLogs',
  },
  moderation: {
    onPostModerated: 'moderation:onPostModerated',
  },
  employeeCard: {
    openModal: 'employeeCard:openModal',
    viewTimesheet: 'employeeCard:viewTimesheet',
  },
  schedule: {
    viewProfile: 'schedule:viewProfile',
  },
  dashboard: {
    reloadWidgets: 'dashboard:reloadWidgets',
    screenChange: 'dashboard:screenChange',
  },
} as const satisfies Record<string, Record<string, keyof EventDetails>>;
