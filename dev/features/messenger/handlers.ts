import type { HandlerSet } from '../../api/rest';

export const messengerHandlers: HandlerSet[] = [];
