import type { AppState } from '../../../core/session/sessionRecords';

/**
 * The job that the session belongs to, for people with several: each may have a session. One that is no job's own goes
 * with the first job that has any.
 */
export function findSignedInJob({
  sessionId,
  employments = [],
}: Pick<AppState, 'sessionId' | 'employments'>) {
  const jobs = employments.filter((job) => job.sessionId);
  return jobs.find((job) => job.sessionId === sessionId) ?? jobs[0];
}
