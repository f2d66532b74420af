import type { AppCallError } from '../../../core/store/appBaseQuery';

/** Records that only the console's own pages look into. */
export type Fields = Record<string, unknown>;

export const takeRecord = ({ record }: { record: Fields }) => record;

export const takeRecords = ({ records }: { records?: Fields[] | null }) => records ?? [];

/** What a refused call gets to read: the server's own words. The store still learns of a session that has ended. */
export const takeRefusal = ({ data, refusedSession }: AppCallError) => ({ ...data, refusedSession });

/** For a file that may change at any time, such as a report that has just been written. */
export const asFreshText = {
  cache: 'no-store',
  readAnswer: (response: Response) => response.text(),
} as const;
