import { createApi } from '@reduxjs/toolkit/query/react';
import { appBaseQuery } from '../../../core/store/appBaseQuery';
import { joinStore } from '../../../core/store/joinStore';
import type { ScheduleLevel } from '../../../core/vocabulary/ScheduleLevel';

/** What the day-clocks editor follows. */
export interface TAConfig {
  /** Offers the punches of a rest break. */
  enableRestBreaks: boolean;
  /** The reasons for a changed punch. */
  changeReasonTemplatesList?: { reason: string }[] | null;
}

export const taConfigApi = createApi({
  reducerPath: 'taConfigApi',
  baseQuery: appBaseQuery,
  endpoints: (build) => ({
    getTAConfig: build.query<TAConfig, { level: ScheduleLevel }>({
      query: ({ level }) => ({ url: '/ta/config/', params: { level } }),
      transformResponse: (answer: { record: TAConfig }) => answer.record,
    }),
  }),
});
joinStore(taConfigApi);

export const { useGetTAConfigQuery } = taConfigApi;
