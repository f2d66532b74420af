/*
 * Lists calls for the account area as text, in titled groups. A group that draws a screen names
 * its `page`. The last group has none: its calls are meant for an account screen that is already
 * open, so one of the others has to come first. Arguments are part of the text, JSON included.
 */
import type { CallGroup } from '../../host/hostCalls';

export const accountCalls: CallGroup[] = [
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
  {
    title: '… the open account screen',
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
