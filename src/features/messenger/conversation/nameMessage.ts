import type { ShownMessage } from './useConversation';

/** What own messages were called before they arrived, by the request that brought them. */
const firstNames = new Map<string, string>();

/** One name from the tap on "Send" on: with another one, a message would be drawn anew, and read out a second time. */
export function nameMessage({ messageId, requestId, status }: ShownMessage) {
  const name = String(messageId);
  if (!status) return firstNames.get(requestId) ?? name;
  // The request begins a moment after the message shows.
  if (requestId) firstNames.set(requestId, name);
  return name;
}
