export interface LogUploadResult {
  responseStatus: string;
  record?: { token: string };
}

declare module '../../core/bridge/integrationEvents' {
  interface EventDetails {
    'feedbackForm:logoClick': undefined;
    'feedbackForm:onLogsUploaded': LogUploadResult;
    'feedbackForm:uploadLogs': undefined;
    'mobileProfileManagement:onSave': undefined;
    'mobileProfileManagement:refresh': undefined;
    'mobileProfileManagement:unmountIfCan': undefined;
    'my-work-profiles:add-employment': undefined;
    'myWorkProfiles:ssoLoginSuccess': undefined;
    'notificationsCenter:notificationsEnabled': undefined;
    'notificationsCenter:openNotificationsSettings': undefined;
    /** The host goes on to what `type` names. */
    'notificationsCenter:unmount': { hasTavrinProfile?: boolean; type?: string } | undefined;
    'termsOfServiceStandalone:logout': undefined;
    'termsOfServiceStandalone:unmount': undefined;
  }
}
