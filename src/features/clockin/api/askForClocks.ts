import { askAsLastTime } from '../../../core/session/askAsLastTime';
import type { Session } from '../../../core/session/createSession';
import { findPhoneDay } from '../../../core/session/findPhoneDay';
import { whenKnown } from '../../../core/session/whenKnown';
import {
  describeLocationTAConfig,
  describeLocationWorkerRoles,
  ENTERPRISE_WORKER_ROLES,
} from '../../timekeeping/api/settingsPaths';
import { describeQuestionnaireAssociations, describeSurveys } from './questionnairePaths';

/** Asks early for what both clock-in widgets need first: the rules of the location, the worker's day and the roles. */
export async function askForClocks({ askEarly, getState }: Session) {
  const { locationId } = getState();
  const paths = ['ta/timesheets/clocks/me', ENTERPRISE_WORKER_ROLES];
  if (locationId) paths.push(describeLocationTAConfig(locationId));
  await Promise.all(paths.map((path) => askEarly(path)));
}

/**
 * Asks early also for what the drawer of a punch needs: what the location asks before one, and its roles. Most people
 * punch at the location that the app names.
 */
export async function askForConfirmation(session: Session) {
  const { locationId } = session.getState();
  const clocks = askForClocks(session);
  if (!locationId) return clocks;
  const { year, dayOfTheYear } = findPhoneDay();
  return Promise.all([
    clocks,
    session.askEarly(describeQuestionnaireAssociations(locationId)),
    session.askEarly(describeLocationWorkerRoles(locationId)),
    askAsLastTime(
      session,
      'lastWorkerId',
      whenKnown(session, ({ profile }) => profile?.workerId),
      (workerId) => [describeSurveys(workerId, year, dayOfTheYear)],
    ),
  ]);
}
