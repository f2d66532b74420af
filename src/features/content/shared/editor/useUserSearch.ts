import { useCallback } from 'react';
import { useLazySearchUsersQuery } from '../../api/mentionsApi';
import type { SearchUser } from './editorProps';

/** The search of an editor for the people of the company. A failure shows nowhere: the text goes on. */
export function useUserSearch(sort?: string): SearchUser {
  const [searchUsers] = useLazySearchUsersQuery();
  return useCallback(
    async (search) => ({ records: await searchUsers({ search, sort }).unwrap() }),
    [searchUsers, sort],
  );
}
