import { createApi } from '@reduxjs/toolkit/query/react';
import { joinStore } from '../../../core/store/apiLayers';
import { appBaseQuery } from '../../../core/store/appBaseQuery';

/** What is known of the schedule. */
export const scheduleRtkApi = createApi({
  reducerPath: 'scheduleRtkApi',
  baseQuery: appBaseQuery,
  endpoints: () => ({}),
});
joinStore(scheduleRtkApi);
