import { readRecords } from '../../../core/rest/readRecords';
import type { WorkRoleLook } from '../../../ui/schedule/workRoleColor';
import { scheduleRtkApi } from './scheduleRtkApi';

/** A work role as the schedule of a location shows it. */
export interface ScheduleRoleConfig extends WorkRoleLook {
  workerRoleInstanceId: string;
  /** The name that clocks and shifts use. */
  workerRole: string;
  roleColor?: string;
  displayWorkerRoleName?: string;
}

interface RoleRequest {
  businessId?: string;
  /** The week whose roles count. It needs the next field, too. */
  year?: number;
  weekStartDayOfTheYear?: number;
}

export const scheduleRoleApi = scheduleRtkApi.injectEndpoints({
  endpoints: (build) => ({
    scheduleRoleConfig: build.query<ScheduleRoleConfig[], RoleRequest>({
      query: ({ businessId, year, weekStartDayOfTheYear }) => ({
        url: 'schedule/queryScheduleRoleConfig',
        params: {
          level: 'Location',
          ...(year && weekStartDayOfTheYear && { year, weekStartDayOfTheYear }),
          ...(businessId && { businessId }),
        },
      }),
      transformResponse: (answer: { scheduleRoleConfig?: ScheduleRoleConfig[] }) =>
        readRecords(answer.scheduleRoleConfig),
    }),
  }),
});

export const { useScheduleRoleConfigQuery } = scheduleRoleApi;
