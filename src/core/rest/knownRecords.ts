import { parseUtcText } from '../dates/formatDates';

interface CreatedRecord {
  objectId?: string;
  createdDate?: string | null;
}

/** What a list held at some moment. It tells which records have come since, whatever the phone's clock says. */
export interface KnownRecords {
  ids: (string | undefined)[];
  /**
   * When the oldest of them was made, in milliseconds by the server's clock. Of a long list only the newest records are
   * loaded: all that are older were there, too.
   */
  oldest: number;
}

/** The phone's clock may be ahead of the server's by this much. */
const CLOCK_TOLERANCE_MS = 15 * 60 * 1000;

/** Without a list, the phone's clock has to do: nobody who sends something waits until the list has loaded. */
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
