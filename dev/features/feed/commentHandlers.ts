/*
 * Lists, adds, edits and deletes the comments of a post. They live in the post's own `comments`
 * array, so changes made here also show in the moderation handlers, which read the same records.
 */
import { HttpResponse } from 'msw';
import { answerPage, findCaller, type HandlerSet, refuse, rest } from '../../api/rest';
import { describeUser } from '../../records/people';
import { describeComment } from './newsfeedPosts';
import type { StoredComment } from './posts';

type SentComment = { record: Pick<StoredComment, 'text'> };

/** Comments of posts, newest first. */
export const commentHandlers: HandlerSet = (records) => {
  const findPost = (id: string | undefined) => records.posts.find(({ objectId }) => objectId === id);

  return [
    rest.get('v1/newsfeed/:postId/comments', ({ request, params: { postId = '' } }) => {
      // Comments that a moderator has hidden are left out here, though moderators still get them.
      // An unknown post gives an empty page.
      const comments = findPost(postId)?.comments.filter(({ withdrawn }) => !withdrawn) ?? [];
      return answerPage(comments, request, (comment) => describeComment(comment, postId));
    }),
    rest.post<SentComment>('v1/newsfeed/:postId/comments', async ({ request, params: { postId = '' } }) => {
      const comment = {
        objectId: `comment-${crypto.randomUUID()}`,
        sender: describeUser(findCaller(records, request)),
        text: (await request.json()).record.text,
        locale: 'en',
        createdDate: new Date().toISOString(),
      };
      // Put in front, because the list is kept newest first and is not sorted when read.
      findPost(postId)?.comments.unshift(comment);
      return HttpResponse.json({ record: describeComment(comment, postId) });
    }),
    rest.put<SentComment>(
      'v1/newsfeed/:postId/comments/:id',
      async ({ request, params: { postId = '', id } }) => {
        const comment = findPost(postId)?.comments.find(({ objectId }) => objectId === id);
        if (!comment) return refuse('CommentNotFound', 404);
        // Changes the stored comment in place; sender, date and position stay as they were.
        comment.text = (await request.json()).record.text;
        return HttpResponse.json({ record: describeComment(comment, postId) });
      },
    ),
    rest.delete('v1/newsfeed/:postId/comments/:id', ({ params: { postId, id } }) => {
      const post = findPost(postId);
      // Deleting a comment that is already gone changes nothing and succeeds, so the request can
      // be repeated.
      if (post) post.comments = post.comments.filter(({ objectId }) => objectId !== id);
      return HttpResponse.json({});
    }),
  ];
};
