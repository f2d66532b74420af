import { useEffect } from 'react';
import { useSwitches } from '../../../core/switches/useSwitches';
import { useTexts } from '../../../i18n/useTexts';
import { useWarningSnackbar } from '../../../ui/feedback/useWarningSnackbar';
import { useChat } from '../chat/ChatProvider';
import type { ChatChannel } from '../chat/ChatService';
import { keepTrying } from '../chat/keepTrying';
import { useLoadChannelParticipants } from './participants';

/**
 * Loads who is in a conversation, and again when that changes. Tries several times: the people may give it its name.
 */
export function useLoadMembers(channel?: ChatChannel) {
  const { t } = useTexts('global');
  const { service } = useChat();
  const isLarge = useSwitches().isEnabled('EnableIncreaseChatLimitFLC');
  const loadParticipants = useLoadChannelParticipants();
  const showError = useWarningSnackbar(t('unable-to-fetch-members'));
  const url = channel?.url;
  const memberIds = channel?.members.map(({ userId }) => userId).join();

  useEffect(() => {
    if (!url || memberIds === undefined) return;
    let isWanted = true;
    const load = (ids: string[]) =>
      keepTrying(
        () => Number(isWanted),
        async () => {
          if (await loadParticipants(url, ids)) isWanted = false;
        },
      );
    if (!isLarge) load(memberIds.split(',').filter(Boolean));
    // A large channel doesn't list its members by itself.
    else service?.listMembers(url).then(load, () => showError(undefined, 'error'));
    return () => {
      isWanted = false;
    };
  }, [service, isLarge, url, memberIds, loadParticipants, showError]);
}
