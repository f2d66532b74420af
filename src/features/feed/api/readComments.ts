import { readRecords } from '../../../core/rest/readRecords';
import type { PostComment } from './postRecords';

export const EMPTY_COMMENT: Partial<PostComment> = {
  sender: { id: '', displayName: '' },
  text: '',
  createdDate: '',
};

/** Comments from the server as screens read them. */
export const readComments = (comments?: PostComment[] | null) => readRecords(comments, EMPTY_COMMENT);
