import { useGetWorkerRolesQuery } from '../api/timesheetApi';
import { useRetryWith } from './useRetryWith';

/** The names and colours of the work roles, for the shifts that have come with `answer`. */
export function useShiftRoles(answer: unknown) {
  const { data = [], isError, refetch } = useGetWorkerRolesQuery();
  useRetryWith(answer, isError, refetch);
  return data;
}
