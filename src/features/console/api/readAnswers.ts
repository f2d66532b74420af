import type { AppCallError } from '../../../core/store/appBaseQuery';

/** A record whose fields only the console's own pages know. */
export type Fields = Record<string, unknown>;

export const takeRecord = ({ record }: { record: Fields }) => record;

export const takeRecords = ({ records }: { records?: Fields[] | null }) => records ?? [];

/**
 * The error of a refused call: the server's words, and `refusedSession`, by which the store sees that a session ended.
 */
export const takeRefusal = ({ data, refusedSession }: AppCallError) => ({ ...data, refusedSession });

/** For a file that may change at any time, such as a report that has just been written. */
export const asFreshText = {
  cache: 'no-store',
  readAnswer: (response: Response) => response.text(),
} as const;
