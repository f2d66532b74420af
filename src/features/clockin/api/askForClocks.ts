import { callPath } from '../../../core/rest/callPath';
import type { Session } from '../../../core/session/createSession';

/** Asks early for what both clock-in widgets need first: the rules of the location, the worker's day and the roles. */
export async function askForClocks({ askEarly, getState }: Session) {
  const { locationId } = getState();
  const paths = ['ta/timesheets/clocks/me', 'ta/config/workerRoles?level=Enterprise'];
  if (locationId) paths.push(callPath`v2/ta/config/?businessId=${locationId}&level=Location`);
  await Promise.all(paths.map((path) => askEarly(path)));
}
