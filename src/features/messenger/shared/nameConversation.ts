import type { useTexts } from '../../../i18n/useTexts';
import { formatName } from '../../../ui/people/formatName';
import type { ChatChannel } from '../chat/ChatService';
import type { ChatParticipant } from '../state/participantsState';

/** Gives the conversation's own name, or that of the other person, or of one of several and how many there are. */
export function nameConversation(
  { name, memberCount }: Pick<ChatChannel, 'name' | 'memberCount'>,
  other: ChatParticipant | undefined,
  t: ReturnType<typeof useTexts>['t'],
) {
  if (name || !other) return name;
  if (memberCount <= 2) return formatName(other);
  const { firstName = '', lastName = '' } = other;
  return t('global:chat-header-title', { firstName, lastName, memberCount: memberCount - 1 });
}
