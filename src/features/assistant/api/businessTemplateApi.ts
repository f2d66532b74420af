import { createApi } from '@reduxjs/toolkit/query/react';
import { joinStore } from '../../../core/store/apiLayers';
import { appBaseQuery } from '../../../core/store/appBaseQuery';

/** What a business allows the assistant to do, as a list of switches. */
export interface BusinessTemplate {
  instanceId?: string;
  params?: { name: string; booleanValue?: boolean }[];
}

export const businessTemplateApi = createApi({
  reducerPath: 'businessTemplateApi',
  baseQuery: appBaseQuery,
  endpoints: (build) => ({
    getBusinessTemplate: build.query<BusinessTemplate, { businessId: string; templateType: 'Copilot' }>({
      query: ({ businessId, templateType: type }) => ({
        url: '/configTemplate/getTemplateForBusiness',
        params: { businessId, type },
      }),
      transformResponse: (answer: { record: BusinessTemplate }) => answer.record,
      keepUnusedDataFor: 3600,
    }),
  }),
});
joinStore(businessTemplateApi);

export const { useGetBusinessTemplateQuery } = businessTemplateApi;
