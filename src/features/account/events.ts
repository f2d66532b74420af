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
    'termsOfServiceStandalone:logout': undefined;
    'termsOfServiceStandalone:unmount': undefined;
  }
}
