import { useEffect, useEffectEvent, useRef, useState } from 'react';
import { INTEGRATION_EVENTS } from '../../../core/bridge/integrationEvents';
import { useIntegrationEvent } from '../../../core/bridge/useIntegrationEvent';
import { CommunicationModule } from '../../../core/messaging/consentLock';
import { useLock } from '../../../core/messaging/useLock';
import { useSwitches } from '../../../core/switches/useSwitches';
import { useTexts } from '../../../i18n/useTexts';
import { useAttempt } from '../../../ui/feedback/useAttempt';
import { useWarningSnackbar } from '../../../ui/feedback/useWarningSnackbar';
import { useUnmountAnswer } from '../../../ui/forms/useUnmountAnswer';
import type { ChatChannel } from '../chat/ChatService';
import { useChannelParticipants } from '../recipients/participants';
import { readChannelGroups } from './channelGroups';
import { useChosenRecipients } from './useChosenRecipients';
import { useSaveConversation } from './useSaveConversation';

/** A conversation of so many people is large: its creator has to confirm it. */
const MANY_PEOPLE = 100;
const MOST_PEOPLE = 5000;

/** What the form of a conversation holds, and what happens to it. Without a channel to edit it makes a new one. */
export function useConversationForm(editingChannel: ChatChannel | null) {
  const { t } = useTexts('messenger');
  const participants = useChannelParticipants(editingChannel?.url ?? '');
  const existingGroups = readChannelGroups(editingChannel?.data ?? '');
  const [name, setName] = useState(editingChannel?.name ?? '');
  const recipients = useChosenRecipients(participants, existingGroups);
  const save = useSaveConversation(editingChannel);
  const showWarning = useWarningSnackbar();
  const { isLocked } = useLock(CommunicationModule.Chat);
  const isLarge = useSwitches().isEnabled('EnableIncreaseChatLimitFLC');

  const { options, groups, memberIds, isResolving } = recipients;
  const count = memberIds.length;
  const limit = isLarge ? MOST_PEOPLE : MANY_PEOPLE;
  /** The number of people that was refused. Another one may do. */
  const [refusedCount, setRefusedCount] = useState<number>();
  const [isConfirming, setIsConfirming] = useState(false);
  const [isSaving, setIsSaving] = useState(false);
  /** Somebody has submitted this many recipients while the members of a group were still loading. */
  const [heldLength, setHeldLength] = useState<number>();

  const isDirty = useRef(false);
  useEffect(() => {
    isDirty.current = options.length > 0 || name !== (editingChannel?.name ?? '');
  });
  useUnmountAnswer(isDirty);

  const send = useAttempt(async () => {
    setIsConfirming(false);
    setIsSaving(true);
    await save({ name, memberIds, groups });
    setIsSaving(false);
  });

  function submit() {
    if (isConfirming || isLocked) return;
    if (isResolving) return setHeldLength(options.length);
    if (!editingChannel && count === 0) showWarning(t('add-participants-to-create'));
    else if (count >= limit) showWarning(t('max-participants-reached'));
    else if (count >= MANY_PEOPLE) return setIsConfirming(true);
    else return void send();
    setRefusedCount(count);
  }

  useIntegrationEvent(INTEGRATION_EVENTS.chat.submit, submit);
  const submitHeld = useEffectEvent(submit);
  useEffect(() => {
    if (heldLength === undefined || isResolving) return;
    setHeldLength(undefined);
    // When fewer are left, a group was dropped, and a message has said so: whoever chose it decides anew.
    if (options.length === heldLength) submitHeld();
  }, [heldLength, isResolving, options.length]);

  return {
    name,
    setName,
    recipients,
    participants,
    existingGroups,
    count,
    isDisabled: isLocked || isResolving || isSaving || count === refusedCount,
    isSaving,
    isConfirming,
    cancelConfirming: () => setIsConfirming(false),
    submit,
    send,
  };
}
