import { parseUtcText } from '../dates/formatDates';

interface CreatedRecord {
  objectId?: string;
  createdDate?: string | null;
}

/** What of a list, the newest first, was there at a time. It tells what has come since, whatever a phone's clock says. */
export interface KnownRecords {
  ids: (string | undefined)[];
  /** Longer lists come in parts: what is older than this was there, too. In milliseconds by the server's clock. */
  oldest: number;
}

/** A phone's clock may be ahead of the server's by this much, where nothing better tells the time. */
const CLOCK_TOLERANCE_MS = 15 * 60 * 1000;

/** Without a list, as long as that has not come, the phone's clock has to do: whoever sends something may leave at once. */
export const noteKnown = (records?: CreatedRecord[]): KnownRecords =>
  records
    ? {
        ids: records.map(({ objectId }) => objectId),
        oldest: records.length ? Math.min(...records.map(readCreationTime)) : 0,
      }
    : { ids: [], oldest: Date.now() - CLOCK_TOLERANCE_MS };

export const hasComeSince = (record: CreatedRecord, { ids, oldest }: KnownRecords) =>
  !ids.includes(record.objectId) && readCreationTime(record) >= oldest;

const readCreationTime = ({ createdDate }: CreatedRecord) =>
  (createdDate && parseUtcText(createdDate).valueOf()) || 0;
