import { communicationApi } from './communicationApi';
import type { Sender } from './postRecords';

export const mentionsApi = communicationApi.injectEndpoints({
  endpoints: (build) => ({
    /** The people of these ids. Those who have left are not among them. */
    loadMentionedUsers: build.query<Sender[], string[]>({
      query: (records) => ({ url: 'v1/newsfeed/mention', method: 'POST', body: { records } }),
      transformResponse: ({ records }: { records?: Sender[] }) => records ?? [],
    }),
  }),
});

export const { useLoadMentionedUsersQuery } = mentionsApi;
