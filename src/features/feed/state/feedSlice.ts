import { createSlice, type PayloadAction } from '@reduxjs/toolkit';
import { joinStore } from '../../../core/store/joinStore';
import { FetchingStatus } from '../../../core/vocabulary/FetchingStatus';
import type { FeedFilter } from '../api/postRecords';
import { NO_FILTER } from '../api/postsPage';
import { addPostsPage, setCurrentId } from './postsSlice';

export enum FeedView {
  Feed = 'feed',
  Post = 'post',
}

export interface FeedState {
  /** The list, or the one post that was opened from it. */
  view: FeedView;
  /** The page of posts that was asked for last. */
  page: number;
  searchText: string;
  /** Stored, so that it is the same at the next opening. */
  filter: FeedFilter;
  /** Counts the pages asked for: the list loads when it changes, and an answer to an earlier one comes too late. */
  request: number;
  status: FetchingStatus;
  /** The list loads anew for the sake of one post, and stays on screen meanwhile. */
  isLoadingOnePost: boolean;
}

const initialState: FeedState = {
  view: FeedView.Feed,
  page: 0,
  searchText: '',
  filter: NO_FILTER,
  request: 0,
  status: FetchingStatus.Fetching,
  isLoadingOnePost: false,
};

const feedSlice = createSlice({
  name: 'feed',
  initialState,
  reducers: {
    setFeedView(feed, { payload }: PayloadAction<FeedView>) {
      feed.view = payload;
    },
    setFeedFilter: (feed, { payload }: PayloadAction<FeedFilter>) => ask(feed, { filter: payload, page: 0 }),
    setSearchText: (feed, { payload }: PayloadAction<string>) => ask(feed, { searchText: payload, page: 0 }),
    /** Does nothing while a page loads, or that one would be left out. */
    increasePage: (feed) =>
      feed.status === FetchingStatus.Fetching ? feed : ask(feed, { page: feed.page + 1 }),
    /** Asks for the page that has failed once more. */
    retryPage: (feed) => ask(feed, {}),
    /** Clears the filter and starts again, even when it is clear already. */
    reloadFilter: (feed) => ask(feed, { filter: NO_FILTER, page: 0 }),
    loadOnePost: (feed) => ask(feed, { filter: NO_FILTER, page: 0, isLoadingOnePost: true }),
    /** Only a page that somebody waits for can fail: a list that loads again in passing stays as it is. */
    failPostsPage(feed) {
      if (feed.status === FetchingStatus.Fetching) feed.status = FetchingStatus.Failure;
    },
  },
  extraReducers: (builder) => {
    builder.addCase(addPostsPage, (feed) => {
      feed.status = FetchingStatus.Success;
    });
    builder.addCase(setCurrentId, (feed) => {
      feed.view = FeedView.Post;
    });
  },
});

export const selectFeed = joinStore(feedSlice);

function ask(feed: FeedState, changes: Partial<FeedState>) {
  const request = feed.request + 1;
  return Object.assign(feed, {
    isLoadingOnePost: false,
    ...changes,
    request,
    status: FetchingStatus.Fetching,
  });
}

export const {
  setFeedView,
  setFeedFilter,
  setSearchText,
  increasePage,
  retryPage,
  reloadFilter,
  loadOnePost,
  failPostsPage,
} = feedSlice.actions;
