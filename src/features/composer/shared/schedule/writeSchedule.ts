import { PostStatus } from '../../../content/api/contentRecords';
import type { ComposerFields } from '../composerFields';
import { isAhead, readServerDateTime } from './serverTimes';

/**
 * When a text goes out and when it expires, as the server takes it. A time that has passed since it was picked means
 * now; a text that is out already keeps its date.
 */
export function writeSchedule(
  { deliveryDate, expiryDate }: Pick<ComposerFields, 'deliveryDate' | 'expiryDate'>,
  stored?: { deliveryDate?: string | null },
) {
  const isScheduled = isAhead(deliveryDate);
  const isOut = deliveryDate === readServerDateTime(stored?.deliveryDate);
  return {
    status: isScheduled ? PostStatus.Scheduled : PostStatus.Published,
    deliveryDate: isScheduled || isOut ? deliveryDate : null,
    expiryDate,
    // The record has these as well; the dates above are what counts.
    deliveryDateTime: null,
    expiryDateTime: null,
  };
}
