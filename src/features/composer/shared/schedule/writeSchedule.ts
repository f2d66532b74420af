import { PostStatus } from '../../../content/api/contentRecords';
import type { ComposerFields } from '../composerFields';
import { isAhead } from './serverTimes';

/** When it goes out and when it ends, as the server takes it. */
export const writeSchedule = ({
  deliveryDate,
  expiryDate,
}: Pick<ComposerFields, 'deliveryDate' | 'expiryDate'>) => ({
  status: isAhead(deliveryDate) ? PostStatus.Scheduled : PostStatus.Published,
  deliveryDate,
  expiryDate,
  // The record has these as well; the dates above are what counts.
  deliveryDateTime: null,
  expiryDateTime: null,
});
