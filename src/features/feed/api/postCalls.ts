/*
 * Gathers the endpoints for posts and comments in one object.
 */
import { commentsApi } from './commentsApi';
import { postsApi } from './postsApi';

export const postCalls = { ...postsApi.endpoints, ...commentsApi.endpoints };
