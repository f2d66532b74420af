import { useMemo } from 'react';
import { shallowEqual } from 'react-redux';
import { weekStartOf } from '../../../core/dates/weeks';
import { useAfterAppError } from '../../../core/session/useAfterAppError';
import { useStoreDispatch, useStoreSelector } from '../../../core/store/hooks';
import {
  type ScheduleRoleConfig,
  scheduleRoleApi,
  useScheduleRoleConfigQuery,
} from '../../timekeeping/api/scheduleRoleApi';
import { clocksV2Api } from '../api/clocksV2Api';
import { selectClocksV2 } from '../state/clocksV2Slice';
import type { Lookups } from './expectedDayClocks';

function useWeek() {
  const { timesheetDate } = useStoreSelector(selectClocksV2);
  return useMemo(() => weekStartOf(timesheetDate), [timesheetDate]);
}

/** Gives the function that asks for the work roles of a place in the week of the timesheet: nothing when that fails. */
export function useFindDayRoles() {
  const dispatch = useStoreDispatch();
  const week = useWeek();
  return async (businessId?: string) => {
    if (!businessId) return undefined;
    const { scheduleRoleConfig } = scheduleRoleApi.endpoints;
    return (await dispatch(scheduleRoleConfig.initiate({ businessId, ...week }))).data;
  };
}

/** Asks for places and work roles of the day, each once. What can't be found is nothing. */
export function useDayLookups(): Lookups {
  const dispatch = useStoreDispatch();
  const findRoles = useFindDayRoles();
  return {
    async findLocation(businessId) {
      if (!businessId) return undefined;
      return (await dispatch(clocksV2Api.endpoints.getBusiness.initiate(businessId))).data;
    },
    async findRole(businessId, workerRoleInstanceId) {
      const roles = await findRoles(businessId);
      return roles?.find((role) => role.workerRoleInstanceId === workerRoleInstanceId);
    },
  };
}

const NO_ROLES: ScheduleRoleConfig[] = [];

/** The work roles that a place has in the week of the timesheet: absent while they load, and once that has failed. */
export function useDayRoles(businessId?: string) {
  const request = { businessId, ...useWeek() };
  const { data, isError, refetch } = useScheduleRoleConfigQuery(request, { skip: !businessId });
  const reload = () => void (isError && refetch());
  useAfterAppError(reload);
  return { roles: businessId ? data : NO_ROLES, hasFailed: isError, reload };
}

/** Which of the places are known to have no work roles in the week of the timesheet. */
export function usePlacesWithoutRoles(businessIds: string[]) {
  const week = useWeek();
  const { select } = scheduleRoleApi.endpoints.scheduleRoleConfig;
  return useStoreSelector(
    (state) =>
      [...new Set(businessIds)].filter((businessId) => {
        const { data } = select({ businessId, ...week })(state as never);
        return !businessId || data?.length === 0;
      }),
    shallowEqual,
  );
}
