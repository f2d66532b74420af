import { createPosts } from './posts';

export const createFeedRecords = () => ({ posts: createPosts() });
