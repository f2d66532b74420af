/*
 * Serves the newsfeed: listing, reading, writing and deleting posts, marking them for the caller,
 * and the lookups an editor needs for mentions and links. Everything works on `records.posts`,
 * newest first, which the comment and moderation handlers share. Posts are described for the
 * person who asks, so answers about them first determine the caller.
 */
import { HttpResponse } from 'msw';
import { answerPage, findCaller, type HandlerSet, refuse, rest } from '../../api/rest';
import { describeUser } from '../../records/people';
import { describePost, isListed, readPost, type SentPost } from './newsfeedPosts';
import { createPost, type StoredPost } from './posts';

export const newsfeedHandlers: HandlerSet = (records) => {
  const findPost = (id: string | undefined) => records.posts.find(({ objectId }) => objectId === id);

  // Reading, creating and editing all end here, so they answer in the same form, and a post that
  // was not found becomes a 404.
  const answerPost = (post: StoredPost | undefined, request: Request) =>
    post
      ? HttpResponse.json({ record: describePost(post, findCaller(records, request), records.pollAnswers) })
      : refuse('PostNotFound', 404);

  // Serves both the list and the search. The search route must stay before the one for a single
  // post, or `search` would be read as a post id.
  const answerPosts = ({ request }: { request: Request }) => {
    const caller = findCaller(records, request);
    const wanted = records.posts.filter((post) => isListed(post, request, caller));
    return answerPage(wanted, request, (post) => describePost(post, caller, records.pollAnswers));
  };

  /** Puts the caller on one of the post's lists, or takes them off it. */
  const mark = (list: 'likedBy' | 'seenBy' | 'readBy' | 'mutedBy', isOn: boolean) => {
    return ({ request, params }: { request: Request; params: Record<string, string> }) => {
      const post = findPost(params.id);
      const { memberId } = findCaller(records, request);
      // Takes the caller off first and then adds them if wanted, so liking twice counts once.
      // Unfollowing works the other way round: it adds the caller to `mutedBy`.
      if (post) post[list] = [...post[list].filter((id) => id !== memberId), ...(isOn ? [memberId] : [])];
      return post ? HttpResponse.json({}) : refuse('PostNotFound', 404);
    };
  };

  return [
    rest.put('v1/newsfeed/read', () => HttpResponse.json({})),
    rest.get('v1/newsfeed', answerPosts),
    rest.get('v1/newsfeed/search', answerPosts),
    rest.get('v1/newsfeed/:id', ({ request, params }) => answerPost(findPost(params.id), request)),
    rest.put('v1/newsfeed/:id/seen', mark('seenBy', true)),
    rest.put('v1/newsfeed/:id/read', mark('readBy', true)),
    rest.put('v1/newsfeed/:id/react/Like', mark('likedBy', true)),
    rest.delete('v1/newsfeed/:id/react', mark('likedBy', false)),
    rest.delete('v1/newsfeed/:id/follow', mark('mutedBy', true)),

    rest.post<{ record: SentPost }>('v1/newsfeed', async ({ request }) => {
      const caller = findCaller(records, request);
      const { record } = await request.json();
      // The location comes from the request header; if that is missing or empty, the caller's own
      // business is used.
      const post = createPost(`post-${crypto.randomUUID()}`, describeUser(caller), {
        businessId: request.headers.get('locationId') || caller.businessId,
        ...readPost(record),
      });
      records.posts.unshift(post);
      return answerPost(post, request);
    }),
    rest.put<{ record: SentPost }>('v1/newsfeed/:id', async ({ request, params }) => {
      const post = findPost(params.id);
      // Overwrites only the fields that `readPost` returns; the stored object stays the same one.
      if (post) Object.assign(post, readPost((await request.json()).record));
      return answerPost(post, request);
    }),
    rest.delete('v1/newsfeed/:id/delete', ({ params }) => {
      // Replaces the array, so other handlers have to go through `records.posts` each time and not
      // hold on to the list.
      records.posts = records.posts.filter(({ objectId }) => objectId !== params.id);
      return HttpResponse.json({});
    }),

    rest.post<{ records: string[] }>('v1/newsfeed/mention', async ({ request }) => {
      const ids = (await request.json()).records;
      // The answer follows the order of `people`, not that of the ids sent, and unknown ids are
      // dropped.
      const mentioned = records.people.filter(({ memberId }) => ids.includes(memberId));
      return HttpResponse.json({ records: mentioned.map(describeUser) });
    }),
    rest.get('v1/newsfeed/users/search', ({ request }) => {
      const search = new URL(request.url).searchParams.get('search')?.toLowerCase() ?? '';
      const users = records.people.map(describeUser);
      // An empty search matches everybody, since every name includes the empty string.
      return HttpResponse.json({
        records: users.filter(({ displayName }) => displayName.toLowerCase().includes(search)),
      });
    }),
    rest.get('v1/newsfeed/link/preview', ({ request }) => {
      const url = new URL(request.url).searchParams.get('url') ?? '';
      const image = '/tavrin/media/link.svg';
      // Split at its slashes, an absolute URL gives the scheme, an empty piece and then the host,
      // hence index 2. The page itself is not fetched.
      return HttpResponse.json({
        record: { title: 'A page worth reading', domain: url.split('/')[2], image, url },
      });
    }),
  ];
};
