import { parseUtcText } from '../../../core/dates/formatDates';
import type { PostComment } from '../api/postRecords';
import { RelativeTime } from '../shared/RelativeTime';

export function CommentTime({ createdDate }: Pick<PostComment, 'createdDate'>) {
  return <RelativeTime date={createdDate && parseUtcText(createdDate)} />;
}
