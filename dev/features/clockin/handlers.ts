import type { HandlerSet } from '../../api/rest';

export const clockinHandlers: HandlerSet[] = [];
