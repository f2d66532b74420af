import { useMemo } from 'react';
import { weekStartOf } from '../../../core/dates/weeks';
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

/** The work roles that a place has in the week of the timesheet. */
export function useDayRoles(businessId?: string) {
  const { data = NO_ROLES } = useScheduleRoleConfigQuery({ businessId, ...useWeek() }, { skip: !businessId });
  return data;
}
