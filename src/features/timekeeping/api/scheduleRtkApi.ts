import { createApi } from '@reduxjs/toolkit/query/react';
import { appBaseQuery } from '../../../core/store/appBaseQuery';
import { joinStore } from '../../../core/store/joinStore';

/** Calls about schedules. It starts empty: the files that need a call add it. */
export const scheduleRtkApi = createApi({
  reducerPath: 'scheduleRtkApi',
  baseQuery: appBaseQuery,
  endpoints: () => ({}),
});
joinStore(scheduleRtkApi);
