import { createApi } from '@reduxjs/toolkit/query/react';
import { readRecords } from '../../../core/rest/readRecords';
import { appBaseQuery } from '../../../core/store/appBaseQuery';
import { joinStore } from '../../../core/store/joinStore';
import type { ScheduleLevel } from '../../../core/vocabulary/ScheduleLevel';

/** The settings that the day-clocks editor follows. */
export interface TAConfig {
  /** Offers the punches of a rest break. */
  enableRestBreaks?: boolean;
  /** The reasons for a changed punch. Where there are none, nobody has to give one. */
  changeReasonTemplatesList: { reason: string }[];
}

export const taConfigApi = createApi({
  reducerPath: 'taConfigApi',
  baseQuery: appBaseQuery,
  endpoints: (build) => ({
    getTAConfig: build.query<TAConfig, { level: ScheduleLevel }>({
      query: ({ level }) => ({ url: '/ta/config/', params: { level } }),
      transformResponse: ({ record }: { record?: Partial<TAConfig> | null }) => ({
        ...record,
        changeReasonTemplatesList: readRecords(record?.changeReasonTemplatesList).filter(
          ({ reason }) => reason,
        ),
      }),
    }),
  }),
});
joinStore(taConfigApi);

export const { useGetTAConfigQuery } = taConfigApi;
