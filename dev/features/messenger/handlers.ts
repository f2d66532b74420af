/*
 * Collects the announcement and recipient handlers in one list of handler sets.
 */
import type { HandlerSet } from '../../api/rest';
import { announcementHandlers } from './announcementHandlers';
import { recipientHandlers } from './recipientHandlers';

export const messengerHandlers: HandlerSet[] = [announcementHandlers, recipientHandlers];
