import { createSlice, type PayloadAction } from '@reduxjs/toolkit';
import type { FeedFilter } from '../api/postRecords';

export enum FeedView {
  Feed = 'feed',
  Post = 'post',
}

export interface FeedState {
  /** The list, or the one post that was opened from it. */
  view: FeedView;
  /** The last page of posts that was asked for. */
  page: number;
  searchText: string;
  /** Outlives the screen. */
  filter: FeedFilter;
  /** The session of the writing assistant while a composer is open. */
  copilotId: string | null;
}

const NO_FILTER: FeedFilter = {
  authorOnly: false,
  mentionedOnly: false,
  scheduledOnly: false,
  expiredOnly: false,
  aggregatePosts: false,
};

const initialState: FeedState = {
  view: FeedView.Feed,
  page: 0,
  searchText: '',
  filter: NO_FILTER,
  copilotId: null,
};

const feedSlice = createSlice({
  name: 'feed',
  initialState,
  reducers: {
    setFeedView(feed, { payload }: PayloadAction<FeedView>) {
      feed.view = payload;
    },
    setFeedFilter(feed, { payload }: PayloadAction<FeedFilter>) {
      feed.filter = payload;
      feed.page = 0;
    },
    setSearchText(feed, { payload }: PayloadAction<string>) {
      feed.searchText = payload;
      feed.page = 0;
    },
    increasePage(feed) {
      feed.page += 1;
    },
    /** The list loads whenever it finds a new record here: so a filter that is clear already gets one, too. */
    reloadFilter(feed) {
      feed.filter = { ...NO_FILTER };
      feed.page = 0;
    },
    setCopilotId(feed, { payload }: PayloadAction<string | null>) {
      feed.copilotId = payload;
    },
  },
});

export const { setFeedView, setFeedFilter, setSearchText, increasePage, reloadFilter, setCopilotId } =
  feedSlice.actions;
export const feedReducer = feedSlice.reducer;

declare module '../../../core/store/rootState' {
  interface RootState {
    feed: FeedState;
  }
}
