import { createApi } from '@reduxjs/toolkit/query/react';
import { appBaseQuery } from '../../../core/store/appBaseQuery';
import { joinStore } from '../../../core/store/joinStore';

/** What is known of the schedule. */
export const scheduleRtkApi = createApi({
  reducerPath: 'scheduleRtkApi',
  baseQuery: appBaseQuery,
  endpoints: () => ({}),
});
joinStore(scheduleRtkApi);
