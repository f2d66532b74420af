/*
 * Gathers the sign-in feature's handler sets into one list. Order matters where paths overlap: the
 * notification set passes on legal documents that it doesn't know, so a later handler must take
 * them.
 */
import { engagementHandlers } from './engagementHandlers';
import { instantPayHandlers } from './instantPayHandlers';
import { notificationHandlers } from './notificationHandlers';
import { onboardingHandlers } from './onboardingHandlers';
import { oneTimeCodeHandlers } from './oneTimeCodeHandlers';
import { recoveryHandlers } from './recoveryHandlers';
import { signInHandlers } from './signInHandlers';

export const loginHandlers = [
  notificationHandlers,
  onboardingHandlers,
  signInHandlers,
  recoveryHandlers,
  engagementHandlers,
  instantPayHandlers,
  oneTimeCodeHandlers,
];
