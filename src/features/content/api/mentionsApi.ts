import { readRecords } from '../../../core/rest/readRecords';
import { communicationApi } from './communicationApi';
import type { Sender } from './contentRecords';

interface UsersAnswer {
  records?: Sender[] | null;
}

export const mentionsApi = communicationApi.injectEndpoints({
  endpoints: (build) => ({
    /** The people of these ids. Those who have left are not among them. */
    loadMentionedUsers: build.query<Sender[], string[]>({
      query: (records) => ({ url: 'v1/newsfeed/mention', method: 'POST', body: { records } }),
      transformResponse: ({ records }: UsersAnswer) => readRecords(records),
    }),
    /** People whose name fits, in the order that `sort` names, such as "firstName,asc". */
    searchUsers: build.query<Sender[], { search: string; sort?: string }>({
      query: (params) => ({ url: 'v1/newsfeed/users/search', params }),
      transformResponse: ({ records }: UsersAnswer) =>
        readRecords(records, { displayName: '', pictureUrl: '' }),
    }),
  }),
});

export const { useLazySearchUsersQuery } = mentionsApi;
