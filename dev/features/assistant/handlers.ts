/*
 * Puts the assistant's single handler set in a list.
 */
import { copilotHandlers } from './copilotHandlers';

export const assistantHandlers = [copilotHandlers];
