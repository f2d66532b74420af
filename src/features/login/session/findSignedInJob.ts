import type { AppState } from '../../../core/session/sessionRecords';

/**
 * The job that the session belongs to, for people with several: each may have a session. A session that belongs to no
 * job goes with the first job that has one.
 */
export function findSignedInJob({
  sessionId,
  employments = [],
}: Pick<AppState, 'sessionId' | 'employments'>) {
  const jobs = employments.filter((job) => job.sessionId);
  return jobs.find((job) => job.sessionId === sessionId) ?? jobs[0];
}
