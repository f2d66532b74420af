import { readRecords } from '../../../core/rest/readRecords';
import type { Person } from '../../../ui/people/avatarPicture';
import { scheduleRtkApi } from '../../timekeeping/api/scheduleRtkApi';

/** Somebody whose face opens a card. */
export interface CardWorker extends Person {
  memberId: string;
  nickName?: string;
  role?: string;
  roleTranslated?: string;
  localizedRole?: string;
  ageGroup?: string;
  translatedEngagementStatus?: string;
  [field: string]: unknown;
}

/** A line of the card. `value` holds JSON where the type is "availability" or "badge". */
export interface EmployeeCardField {
  name: string;
  label?: string;
  type?: string;
  value?: string;
  /** Explains the value. */
  desc?: string;
}

export interface EmployeeCardRecord {
  jobTitle?: string;
  customFields: EmployeeCardField[];
}

interface CardRequest {
  workerId: string;
  /** A text in UTC, after `shiftByUtcOffset`. */
  startOfWeek: string;
  productArea?: string;
}

const employeeCardApi = scheduleRtkApi.injectEndpoints({
  endpoints: (build) => ({
    employeeCard: build.query<EmployeeCardRecord, CardRequest>({
      query: ({ startOfWeek, productArea = 'ProductWide', workerId }) => ({
        url: 'engagement/employeeCard',
        params: { startOfWeek, productArea, workerId },
      }),
      transformResponse: ({ record }: { record: EmployeeCardRecord }) => ({
        ...record,
        customFields: readRecords(record.customFields),
      }),
      // Each card that opens asks anew.
      keepUnusedDataFor: 0,
    }),
  }),
});

export const { useEmployeeCardQuery } = employeeCardApi;
