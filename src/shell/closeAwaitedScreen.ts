import { dispatchIntegrationEvent as raise } from '../core/bridge/bridge';
import type { ScreenName } from './componentRegistry';
import { listAwaitedScreens } from './renderings';

type Answers = Partial<Record<ScreenName, () => void>>;

/** What a screen says when "back" leads out of it. */
const onBack: Answers = {
  FeedbackForm: () => raise('feedbackForm:unmount'),
  MobileEPR: () => raise('epr:unmount'),
  NotificationsCenter: () => raise('notificationsCenter:unmount', { type: null }),
  OnboardNotificationCenter: () => raise('notificationsCenter:unmount', undefined),
};

const onProfileUnmount: Answers = {
  MobileProfileManagement: () => raise('mobileProfileManagement:unmount'),
};

const answerWith = (answers: Answers) => () => {
  for (const name of listAwaitedScreens()) answers[name as ScreenName]?.();
};

/**
 * The host closes some screens only when they say so. As long as a screen isn't there, this says it in its place:
 * otherwise nobody would get out of a page that a weak signal keeps from loading.
 */
export const closeAwaitedScreen = {
  onBack: answerWith(onBack),
  onProfileUnmount: answerWith(onProfileUnmount),
  /** Without a form, there is nothing to lose. */
  onUnmount: () => {
    if (listAwaitedScreens().length > 0) raise('global:unmount', false);
  },
};
