import { personalProfileHandlers } from './personalProfileHandlers';
import { securityHandlers } from './securityHandlers';
import { supportDeskHandlers } from './supportDeskHandlers';

export const accountHandlers = [personalProfileHandlers, securityHandlers, supportDeskHandlers];
