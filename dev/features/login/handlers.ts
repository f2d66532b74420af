import { engagementHandlers } from './engagementHandlers';
import { instantPayHandlers } from './instantPayHandlers';
import { oneTimeCodeHandlers } from './oneTimeCodeHandlers';
import { recoveryHandlers } from './recoveryHandlers';
import { signInHandlers } from './signInHandlers';

export const loginHandlers = [
  signInHandlers,
  recoveryHandlers,
  engagementHandlers,
  instantPayHandlers,
  oneTimeCodeHandlers,
];
