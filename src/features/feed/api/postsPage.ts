import type { FeedFilter } from './postRecords';

export interface PostsPageArgs {
  page: number;
  size: number;
  searchText: string;
  filter: FeedFilter;
  /** With another number, a call doesn't wait for an earlier one that asks for the same and may never be answered. */
  attempt?: number;
}

export const POSTS_PAGE_SIZE = 20;

export const NO_FILTER: FeedFilter = {
  authorOnly: false,
  mentionedOnly: false,
  scheduledOnly: false,
  expiredOnly: false,
  aggregatePosts: false,
};

/** The request for one page of posts. */
export const describePostsPage = ({ page, size, searchText, filter }: PostsPageArgs) => ({
  url: searchText ? 'v1/newsfeed/search' : 'v1/newsfeed',
  params: {
    searchText: searchText || undefined,
    authorOnly: filter.authorOnly,
    mentionedOnly: filter.mentionedOnly,
    scheduledOnly: filter.scheduledOnly,
    expiredOnly: filter.expiredOnly,
    aggregatePosts: filter.aggregatePosts,
    page,
    size,
  },
});
