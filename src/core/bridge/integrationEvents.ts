import type { ApiCallEndRecord, ApiErrorReport } from '../rest/apiRecords';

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
 * raised. The host's own code spells the names out: a rename breaks installed apps.
 */
export interface EventDetails {
  'global:back': undefined;
  'global:businessChanged': { businessId?: string; upperfieldLabel?: string };
  /** Its height may have changed. */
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
  'global:unmount': boolean;
  'global:unmountIfCan': undefined;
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
} as const satisfies Record<string, Record<string, string>>;
