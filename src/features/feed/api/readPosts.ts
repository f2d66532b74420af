/*
 * Turns the server's posts into what the store keeps: a list of ids for the order and the posts by
 * id, for a page along with its place.
 */
import { readRecords } from '../../../core/rest/readRecords';
import { indexRecords, type PageAnswer, type RecordPage, readPageMeta } from '../../../core/rest/recordPages';
import type { Post } from './postRecords';
import { readPost } from './readPost';

export const readPostsPage = (answer: PageAnswer<Post>, page: number): RecordPage<Post> => ({
  meta: readPageMeta(answer, page),
  ...normalizePosts(answer.records),
});

/** Posts from the server as the store keeps them. */
export function normalizePosts(posts?: Post[] | null) {
  return indexRecords(readRecords(posts).map(readPost), ({ objectId }) => objectId);
}
