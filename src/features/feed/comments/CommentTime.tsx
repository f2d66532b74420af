/*
 * Shows the age of a comment; an absent date is passed on unparsed.
 */
import { parseUtcText } from '../../../core/dates/formatDates';
import { RelativeTime } from '../../content/shared/RelativeTime';
import type { PostComment } from '../api/postRecords';

export function CommentTime({ createdDate }: Pick<PostComment, 'createdDate'>) {
  return <RelativeTime date={createdDate && parseUtcText(createdDate)} />;
}
