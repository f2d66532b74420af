import type { Employment, TavrinProfile } from '../../core/session/sessionRecords';

export interface LogUploadResult {
  responseStatus: string;
  record?: { token: string };
}

declare module '../../core/bridge/integrationEvents' {
  interface EventDetails {
    'feedbackForm:goBack': undefined;
    'feedbackForm:logoClick': undefined;
    'feedbackForm:onLogsUploaded': LogUploadResult;
    /** The path of a page of the sign-in. */
    'feedbackForm:redirect': string;
    /** @closes */
    'feedbackForm:unmount': undefined;
    /** @question */
    'feedbackForm:uploadLogs': undefined;
    /** @unsaved Whether there is nothing that could be saved. */
    'mobileProfileManagement:disableSave': boolean;
    'mobileProfileManagement:onSave': undefined;
    'mobileProfileManagement:refresh': undefined;
    'mobileProfileManagement:saved': TavrinProfile;
    /** @closes */
    'mobileProfileManagement:unmount': undefined;
    'mobileProfileManagement:unmountIfCan': undefined;
    'my-work-profiles:add-employment': undefined;
    'my-work-profiles:list-of-active-engagements': Employment[];
    'my-work-profiles:open-employment': Employment;
    /** @question The address of the employer's own sign-in page. */
    'my-work-profiles:sso-redirect': string;
    'myWorkProfiles:employmentsUpdated': undefined;
    'myWorkProfiles:ssoLoginSuccess': undefined;
    'notificationsCenter:notificationsEnabled': undefined;
    /** @question */
    'notificationsCenter:openNotificationsSettings': undefined;
    /** @closes The host goes on to what `type` names. */
    'notificationsCenter:unmount': { hasTavrinProfile?: boolean; type: string | null } | undefined;
  }
}
