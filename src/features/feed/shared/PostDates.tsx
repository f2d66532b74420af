/*
 * Writes a post's dates as one line of text, comparing the viewer's member id with the sender's to
 * decide how much to tell.
 */
import { formatStoredDate, parseUtcText } from '../../../core/dates/formatDates';
import { useAppState } from '../../../core/session/AppContext';
import { useTexts } from '../../../i18n/useTexts';
import type { Post } from '../api/postRecords';

interface PostDatesProps {
  post: Pick<Post, 'sender' | 'createdDate' | 'deliveryDate' | 'expiryDate'>;
}

/** When the post was published. Its sender also sees when it will be, and when it expires. */
export function PostDates({ post }: PostDatesProps) {
  const { t } = useTexts('feed');
  const isSender = useAppState().profile?.memberId === post.sender.id;
  const { createdDate, deliveryDate, expiryDate } = post;
  const date = formatStoredDate(deliveryDate || createdDate);
  // `isAfter` without an argument compares with now, so a planned date turns into a plain one at
  // the first drawing after it has passed.
  const isScheduled = deliveryDate && parseUtcText(deliveryDate).isAfter();
  return (
    <span>
      {isSender && isScheduled ? t('to-be-posted-on', { date }) : date}
      {isSender && expiryDate && ` ${t('expires-on', { date: formatStoredDate(expiryDate) })}`}
    </span>
  );
}
