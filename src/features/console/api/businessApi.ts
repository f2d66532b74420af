import { createApi } from '@reduxjs/toolkit/query/react';
import type { Business } from '../../../core/session/sessionRecords';
import { joinStore } from '../../../core/store/apiLayers';
import { appBaseQuery } from '../../../core/store/appBaseQuery';

export const businessApi = createApi({
  reducerPath: 'businessApi',
  baseQuery: appBaseQuery,
  endpoints: (build) => ({
    getBusiness: build.query<Business, string>({
      query: (businessId) => `/business/getBusiness/${encodeURIComponent(businessId)}`,
    }),
  }),
});
joinStore(businessApi);
