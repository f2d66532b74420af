/*
 * Gathers the account area's handler sets for `AREAS` in `standInApi.ts`, which calls each with
 * the same records, so they see each other's changes.
 */
import { personalProfileHandlers } from './personalProfileHandlers';
import { profileServiceHandlers } from './profileServiceHandlers';
import { securityHandlers } from './securityHandlers';
import { supportDeskHandlers } from './supportDeskHandlers';
import { workProfileHandlers } from './workProfileHandlers';

export const accountHandlers = [
  personalProfileHandlers,
  profileServiceHandlers,
  securityHandlers,
  supportDeskHandlers,
  workProfileHandlers,
];
