import type { ShownMessage } from './useConversation';

/** The names that own messages had before they arrived, by the id of the request that sent them. */
const firstNames = new Map<string, string>();

/**
 * Gives a message one name from the tap on "Send" on. With another name after it has arrived, it would be drawn anew,
 * and read out a second time.
 */
export function nameMessage({ messageId, requestId, status }: ShownMessage) {
  const name = String(messageId);
  if (!status) return firstNames.get(requestId) ?? name;
  // The request begins a moment after the message shows.
  if (requestId) firstNames.set(requestId, name);
  return name;
}
