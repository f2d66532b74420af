import { formatStoredDate, parseUtcText } from '../../../core/dates/formatDates';
import { useAppState } from '../../../core/session/AppContext';
import { useTexts } from '../../../i18n/useTexts';
import type { Sender } from '../api/contentRecords';

interface PostDatesProps {
  /** Its dates are texts as the server stores them. */
  post: { sender: Sender; createdDate: string; deliveryDate?: string | null; expiryDate?: string | null };
}

/** When the post was published. Its sender also sees when it will be, and when it expires. */
export function PostDates({ post }: PostDatesProps) {
  const { t } = useTexts('feed');
  const isSender = useAppState().profile?.memberId === post.sender.id;
  const { createdDate, deliveryDate, expiryDate } = post;
  const date = formatStoredDate(deliveryDate || createdDate);
  const isScheduled = deliveryDate && parseUtcText(deliveryDate).isAfter();
  return (
    <span>
      {isSender && isScheduled ? t('to-be-posted-on', { date }) : date}
      {isSender && expiryDate && ` ${t('expires-on', { date: formatStoredDate(expiryDate) })}`}
    </span>
  );
}
