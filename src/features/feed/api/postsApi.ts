import type { ErrorHandlingArgs } from '../../../core/store/errorHandling';
import type { StoreDispatch } from '../../../core/store/hooks';
import type { RootState } from '../../../core/store/rootState';
import { setReaction, setRead, setSeen } from '../state/postsSlice';
import { communicationApi, leaveToCaller } from './communicationApi';
import { type PageAnswer, type RecordPage, toRecordPage } from './pages';
import type { Post } from './postRecords';
import { describePostsPage, type PostsPageArgs } from './postsPage';

interface ReactionArgs extends ErrorHandlingArgs {
  id: string;
  /** Whether the viewer likes the post from now on. */
  reaction: boolean;
}

export const postsApi = communicationApi.injectEndpoints({
  endpoints: (build) => ({
    /** Tells the server that the viewer has looked into the feed. */
    readFeed: build.mutation<unknown, void>({
      query: () => ({ url: 'v1/newsfeed/read', method: 'PUT' }),
    }),
    loadPostsPage: build.query<RecordPage<Post>, PostsPageArgs>({
      query: describePostsPage,
      transformResponse: ({ _metadata, records }: PageAnswer<Post>) =>
        toRecordPage({ _metadata, records: records?.map(readReaction) }, ({ objectId }) => objectId),
    }),
    loadPost: build.query<Post | undefined, { id: string; isModeration?: boolean }>({
      query: ({ id, isModeration }) =>
        isModeration ? `v1/moderation/reports/Post/${id}` : `v1/newsfeed/${id}`,
      transformResponse: ({ record }: { record?: Post }) =>
        record && { ...readReaction(record), comment: record.comment ? [record.comment].flat() : null },
    }),
    /** Counts the viewer among the readers at once, and tells the server. */
    readPost: build.mutation<unknown, string>({
      query: (id) => ({ url: `v1/newsfeed/${id}/read`, method: 'PUT' }),
      onQueryStarted: (id, { dispatch }) => void dispatch(setRead({ id })),
    }),
    seenPost: build.mutation<unknown, string>({
      query: (id) => ({ url: `v1/newsfeed/${id}/seen`, method: 'PUT' }),
      onQueryStarted(id, { dispatch, queryFulfilled }) {
        queryFulfilled.then(() => dispatch(setSeen({ id })), leaveToCaller);
      },
    }),
    /** Shows the like, or its end, at once and takes it back when the server refuses. */
    setPostReaction: build.mutation<unknown, ReactionArgs>({
      query: ({ id, reaction }) =>
        reaction
          ? { url: `v1/newsfeed/${id}/react/Like`, method: 'PUT' }
          : { url: `v1/newsfeed/${id}/react`, method: 'DELETE' },
      onQueryStarted({ id, reaction }, { dispatch, queryFulfilled }) {
        dispatch(setReaction({ id, reaction }));
        queryFulfilled.catch(() => dispatch(setReaction({ id, reaction: !reaction })));
      },
    }),
    removePost: build.mutation<unknown, string>({
      query: (id) => ({ url: `v1/newsfeed/${id}/delete`, method: 'DELETE' }),
    }),
    reportPost: build.mutation<unknown, { messageId: string; type: string }>({
      query: (record) => ({ url: 'v1/moderation/reports', method: 'POST', body: { record } }),
    }),
    toggleDisableNotifications: build.mutation<unknown, string>({
      query: (id) => ({ url: `v1/newsfeed/${id}/follow`, method: 'DELETE' }),
    }),
  }),
});

export const { useLazyLoadPostQuery, useReportPostMutation, useToggleDisableNotificationsMutation } =
  postsApi;

/** Counts the viewer among the readers of a post. Later calls send nothing. */
export const markPostRead = (id: string) => (dispatch: StoreDispatch, getState: () => RootState) => {
  if (!getState().posts.entities[id]?.read) dispatch(postsApi.endpoints.readPost.initiate(id, UNTRACKED));
};

/** Counts the viewer among those who have had the post on screen, unless that is known or on its way. */
export const markPostSeen = (id: string) => async (dispatch: StoreDispatch, getState: () => RootState) => {
  if (getState().posts.entities[id]?.seen || sightings.has(id)) return;
  sightings.add(id);
  await dispatch(postsApi.endpoints.seenPost.initiate(id, UNTRACKED));
  sightings.delete(id);
};

/** Not in the store: a change there would draw the card again. */
const sightings = new Set<string>();

/** Nobody looks at the answer, so the store needn't keep it. */
const UNTRACKED = { track: false };

/** The server names the reaction; the screens ask whether there is one. */
const readReaction = (post: Post): Post => ({ ...post, reaction: Boolean(post.reaction) });
