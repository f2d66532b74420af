import { commentHandlers } from './commentHandlers';
import { moderationHandlers } from './moderationHandlers';
import { newsfeedHandlers } from './newsfeedHandlers';

export const feedHandlers = [newsfeedHandlers, commentHandlers, moderationHandlers];
