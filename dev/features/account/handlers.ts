import { personalProfileHandlers } from './personalProfileHandlers';
import { profileServiceHandlers } from './profileServiceHandlers';
import { securityHandlers } from './securityHandlers';
import { supportDeskHandlers } from './supportDeskHandlers';

export const accountHandlers = [
  personalProfileHandlers,
  profileServiceHandlers,
  securityHandlers,
  supportDeskHandlers,
];
