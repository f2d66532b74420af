/*
 * Gives each caller new posts and poll answers, shared with nobody.
 */
import { createPollAnswers } from './pollHandlers';
import { createPosts } from './posts';

export const createFeedRecords = () => ({ posts: createPosts(), pollAnswers: createPollAnswers() });
