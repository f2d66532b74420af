/*
 * Keeps two lists, of tokens and of OAuth clients, in step with the changes made to them. The list
 * queries provide the tags Tokens and OauthClients, and each create or delete mutation invalidates
 * the tag of its own list, so a list in use is fetched again without the caller asking. The token
 * types carry no tag, as no mutation here affects them.
 */
import { createApi } from '@reduxjs/toolkit/query/react';
import { callPath } from '../../../core/rest/callPath';
import { appBaseQuery } from '../../../core/store/appBaseQuery';
import { joinStore } from '../../../core/store/joinStore';
import { type Fields, takeRecords } from './readAnswers';

interface TokenChoice {
  apiType: string;
  application: string;
}

/** What other systems show to be let in: API tokens and OAuth clients. */
export const integrationControlCenterConfigurationApi = createApi({
  reducerPath: 'integrationControlCenterConfigurationApi',
  baseQuery: appBaseQuery,
  tagTypes: ['Tokens', 'OauthClients'],
  endpoints: (build) => ({
    configurationScopes: build.query<Fields[], void>({
      query: () => '/integration/getAPITokenTypes',
      transformResponse: takeRecords,
    }),
    configurationTokens: build.query<unknown, void>({
      query: () => '/apiInternal/getToken',
      providesTags: ['Tokens'],
    }),
    createConfigurationToken: build.mutation<unknown, TokenChoice>({
      // The caller chooses the type and the application; the algorithm is the same for each token
      // created here.
      query: ({ apiType, application }) => ({
        url: '/apiInternal/createToken',
        params: { apiType, application, algorithm: 'SHA256HEX' },
      }),
      invalidatesTags: ['Tokens'],
    }),
    deleteConfigurationToken: build.mutation<unknown, TokenChoice>({
      // A token is named by the same pair of type and application that createConfigurationToken
      // takes, not by an id. Deleting is an update that carries `delete: true`, hence PUT and not
      // DELETE.
      query: ({ apiType, application }) => ({
        url: '/apiInternal/updateToken',
        method: 'PUT',
        params: { apiType, application, delete: true },
      }),
      invalidatesTags: ['Tokens'],
    }),
    configurationOauthClients: build.query<unknown, void>({
      query: () => '/v2/oauth2/integration/client',
      providesTags: ['OauthClients'],
    }),
    createConfigurationOauthClient: build.mutation<unknown, { name: string; scope: string }>({
      query: ({ name, scope }) => ({
        url: '/v2/oauth2/integration/client',
        method: 'POST',
        params: { name, scope },
        headers: { 'Content-Type': 'application/x-www-form-urlencoded' },
      }),
      invalidatesTags: ['OauthClients'],
    }),
    deleteConfigurationOauthClient: build.mutation<unknown, { clientId: string }>({
      // Unlike a token, a client is deleted by its id, which is part of the path.
      query: ({ clientId }) => ({
        url: callPath`/v2/oauth2/integration/client/${clientId}`,
        method: 'DELETE',
      }),
      invalidatesTags: ['OauthClients'],
    }),
  }),
});
joinStore(integrationControlCenterConfigurationApi);
