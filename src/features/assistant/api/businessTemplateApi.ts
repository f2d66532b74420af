import { createApi } from '@reduxjs/toolkit/query/react';
import { readRecords } from '../../../core/rest/readRecords';
import { appBaseQuery } from '../../../core/store/appBaseQuery';
import { joinStore } from '../../../core/store/joinStore';

/** What a business allows the assistant to do, as a list of switches. */
export interface BusinessTemplate {
  instanceId?: string | null;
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
      transformResponse({ record }: { record?: BusinessTemplate | null }) {
        // As an answer, "none" would be kept for an hour, also when the business gets a template meanwhile.
        if (!record?.instanceId) throw new Error('The business has no template');
        return { ...record, params: readRecords(record.params) };
      },
      keepUnusedDataFor: 3600,
    }),
  }),
});
joinStore(businessTemplateApi);

export const { useGetBusinessTemplateQuery } = businessTemplateApi;
