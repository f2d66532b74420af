import type { HandlerSet } from '../../api/rest';
import { announcementHandlers } from './announcementHandlers';

export const messengerHandlers: HandlerSet[] = [announcementHandlers];
