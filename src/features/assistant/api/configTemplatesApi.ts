/*
 * Defines an RTK Query API with a single query, which fetches a config template by its type, and
 * joins it to the store as the module loads. The generated hook is what components use.
 */
import { createApi } from '@reduxjs/toolkit/query/react';
import { appBaseQuery } from '../../../core/store/appBaseQuery';
import { joinStore } from '../../../core/store/joinStore';
import type { ConfigTemplateType } from '../../../core/vocabulary/ConfigTemplateType';

export const configTemplatesApi = createApi({
  reducerPath: 'configTemplatesApi',
  baseQuery: appBaseQuery,
  endpoints: (build) => ({
    /** The version of the business's template that counts now. */
    configTemplate: build.query<unknown, { type: ConfigTemplateType }>({
      query: ({ type }) => ({ url: '/configTemplate/getSingletonVersion', params: { type } }),
      // Unwraps the record but leaves it `unknown`: the caller has to narrow it.
      transformResponse: (answer: { record: unknown }) => answer.record,
    }),
  }),
});
joinStore(configTemplatesApi);

export const { useConfigTemplateQuery } = configTemplatesApi;
