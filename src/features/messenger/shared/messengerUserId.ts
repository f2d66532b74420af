import { useCallback } from 'react';
import { useSwitches } from '../../../core/switches/useSwitches';

/** On some hosts, the chat service knows people by their member id with this behind it. */
const CHAT_ID_SUFFIX = '_ea';

const isMarkedHost = () => /^(ea|rc)/.test(location.host);

/** Turns a member id into the id that the chat service has for this person. */
export function useMessengerUserId() {
  const { isEnabled } = useSwitches();
  const suffix = isMarkedHost() && !isEnabled('SendBirdSegregationFLC') ? CHAT_ID_SUFFIX : '';
  return useCallback((memberId: string) => `${memberId}${suffix}`, [suffix]);
}

/** Turns the id that the chat service has for a person into their member id. */
export function toMemberId(chatUserId: string) {
  return chatUserId.endsWith(CHAT_ID_SUFFIX) ? chatUserId.slice(0, -CHAT_ID_SUFFIX.length) : chatUserId;
}
