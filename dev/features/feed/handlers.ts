/*
 * Gathers the newsfeed's handler sets: posts, comments, moderation and polls, in that order.
 */
import { commentHandlers } from './commentHandlers';
import { moderationHandlers } from './moderationHandlers';
import { newsfeedHandlers } from './newsfeedHandlers';
import { pollHandlers } from './pollHandlers';

export const feedHandlers = [newsfeedHandlers, commentHandlers, moderationHandlers, pollHandlers];
