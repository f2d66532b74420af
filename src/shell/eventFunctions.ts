/*
 * Turns plain calls of the host into events on the bridge, so that the host needs to know
 * functions but no event names. Most entries do no more than pack their arguments into the event's
 * detail. Those that lead back or take a screen down first let `closeAwaitedScreen` answer for
 * screens that are still awaited, and then raise the event for those that are there.
 */
import { dispatchIntegrationEvent as raise } from '../core/bridge/bridge';
import type { EventDetails } from '../core/bridge/integrationEvents';
import { drawAtOnce } from '../core/platform/drawAtOnce';
import type { LogUploadResult } from '../features/account/events';
import { closeAwaitedScreen } from './closeAwaitedScreen';

const forceRefresh = () => raise('global:reload');

/** How long the screens get to learn of the new location before they load again. */
const RELOAD_DELAY_MS = 100;

/** One for each thing that the host tells a screen. An event that no screen listens to is lost. */
export const eventFunctions = {
  forceRefresh,
  /** The page before is there when this returns: a second call right after it leads back from that one. */
  goBack() {
    // Comes before the event, so that it goes by the screens awaited on the page that is being
    // left.
    closeAwaitedScreen.onBack();
    drawAtOnce(() => raise('global:back'));
  },
  unmountIfCan() {
    closeAwaitedScreen.onUnmount();
    raise('global:unmountIfCan');
  },
  showDeliveryDatePicker: () => raise('global:openDeliveryDatePicker'),

  newsfeedForceRefresh: forceRefresh,
  // Each call sets a timer of its own and none is cancelled: two changes within 100 ms raise two
  // reloads. If the reload came first, screens would ask again before they had heard of the new
  // business.
  newsfeedChangeLocation(businessId: string) {
    raise('global:businessChanged', { businessId });
    setTimeout(forceRefresh, RELOAD_DELAY_MS);
  },
  newsfeedSubmitPost: () => raise('feed:submit'),
  newsfeedScrollTop: () => raise('feed:scrollTop'),

  mobileClockInStatusReload: () => raise('clockInStatus:reload'),
  // The host passes bare numbers, which get their names only here: the order has to stay latitude,
  // longitude, precision.
  mobileClockInConfirmationSetCurrentPosition: (lat: number, lng: number, precision: number) =>
    raise('clockInConfirmation:setCurrentPosition', { lat, lng, precision }),
  // Here the flag comes first, ahead of the same three numbers.
  mobileClockInConfirmationSetLocationEnabled: (
    isEnabled: boolean,
    lat: number,
    lng: number,
    precision: number,
  ) => raise('clockInConfirmation:setLocationEnabled', { isEnabled, lat, lng, precision }),
  mobileTimesheetReload: () => raise('timesheet:reload'),
  mobileTimesheetDayReload: () => raise('timesheetDay:reload'),
  dashboardForceReload: () => raise('dashboard:reloadWidgets'),

  channelSave: () => raise('chat:submit'),
  channelEdit: () => raise('chat:onEdit'),
  chatCopilotOpen: (detail: EventDetails['chatCopilot:open']) => raise('chatCopilot:open', detail),
  chatCopilotSetMessageRequestText: (content: string) =>
    raise('chatCopilot:setMessageRequestText', { content }),
  chatCopilotSetMessageRequestVoice: (content: unknown) =>
    raise('chatCopilot:setMessageRequestVoice', { content }),
  announcementSave: () => raise('announcement:submit'),
  announcementCancelEditing: () => raise('announcement:cancelEditing'),

  qrCodeScanned: (enterprise: EventDetails['login:QRCodeScanned']) =>
    raise('login:QRCodeScanned', enterprise),
  captchaPassed: (captchaToken: string) => raise('login:captchaPassed', captchaToken),
  captchaFailure: () => raise('login:captchaFailure'),
  // Both arguments are strings, so the compiler wouldn't notice if they changed places.
  onIdpSignInSuccess: (code: string, provider: string) =>
    raise('login:onIdpSignInSuccess', { code, provider }),
  onIdpSignInError: (provider: string) => raise('login:onIdpSignInError', provider),
  onCancelIdpSignIn: () => raise('login:onCancelIdpSignIn'),
  ssoLoginSuccess: () => raise('myWorkProfiles:ssoLoginSuccess'),

  notificationsEnabled: () => raise('notificationsCenter:notificationsEnabled'),
  saveProfile: () => raise('mobileProfileManagement:onSave'),
  refreshMobileProfileManagementData: () => raise('mobileProfileManagement:refresh'),
  // Works like `unmountIfCan`, but only `MobileProfileManagement` gets an answer given in its
  // place.
  unmountMobileProfileManagementIfCan() {
    closeAwaitedScreen.onProfileUnmount();
    raise('mobileProfileManagement:unmountIfCan');
  },
  onLogsUploaded: (result: LogUploadResult) => raise('feedbackForm:onLogsUploaded', result),
};
