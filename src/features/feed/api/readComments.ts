import { readRecords } from '../../../core/rest/readRecords';
import type { PostComment } from './postRecords';

export const EMPTY_COMMENT: Partial<PostComment> = {
  sender: { id: '', displayName: '' },
  text: '',
  createdDate: '',
};

/** Comments from the server, with empty fields for what is missing. */
export const readComments = (comments?: PostComment[] | null) => readRecords(comments, EMPTY_COMMENT);
