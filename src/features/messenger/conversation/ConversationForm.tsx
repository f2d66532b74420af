/*
 * Draws the form in which a conversation is created or edited, and leaves the work to
 * "useConversationForm". The hook supplies the name, the recipients, the people already in the
 * conversation and the flags that steer button, loader and dialog. Submitting goes to
 * "form.submit"; when the hook sets "isConfirming", the dialog shows the number of people, and
 * approving it calls "form.send". Whether it edits or creates is settled on mount, by the channel
 * selected at that moment.
 */
import styled from '@emotion/styled';
import { useEffect, useState } from 'react';
import { CommunicationModule } from '../../../core/messaging/consentLock';
import { useIsConsole } from '../../../core/session/AppContext';
import { useTexts } from '../../../i18n/useTexts';
import { Button } from '../../../ui/buttons/Button';
import { SearchInput } from '../../../ui/controls/SearchInput';
import { ConfirmDialog } from '../../../ui/dialogs/ConfirmDialog';
import { Loader } from '../../../ui/feedback/Loader';
import { RecipientsPicker } from '../recipients/RecipientsPicker';
import { ComposerHeader } from '../shared/ComposerHeader';
import { useEditingChannel, useSetEditingChannel } from '../shared/conversationSelection';
import { DetailsPane } from '../shared/DetailsPane';
import { LockableScroll } from '../shared/LockableScroll';
import { ConversationParticipantsList } from './ConversationParticipantsList';
import { ChatComposerBar } from './composerParts';
import { useConversationForm } from './useConversationForm';

/** Starts a conversation, or renames one and adds people to it. On the phone the host's own button submits. */
export function ConversationForm() {
  const { t } = useTexts(['messenger', 'global']);
  // Decides whether the form draws a submit button of its own.
  const isConsole = useIsConsole();
  const setEditingChannel = useSetEditingChannel();
  // The form keeps the channel that it began with: the messenger forgets it as soon as the form goes.
  const [editingChannel] = useState(useEditingChannel());
  // Clears the selection when the form goes. If it stayed, the next form would find the old
  // channel on mount and edit it instead of starting a new conversation. The form's own copy is
  // held in state, so clearing doesn't touch it.
  useEffect(() => () => setEditingChannel(null), [setEditingChannel]);
  const { recipients, ...form } = useConversationForm(editingChannel);
  // Can't change while the form is mounted, since the channel is kept from the first render. A
  // form for another channel needs a new mount.
  const isEditing = Boolean(editingChannel);
  // Stands on the button and in the confirming dialog, so that both name the same action.
  const submitLabel = isEditing ? t('button-label-update') : t('button-label-create');

  // The picker is disabled while recipients are being resolved, so no further choice can come in
  // between. The list of participants appears as soon as there is somebody in it, and takes its
  // groups from "existingGroups", apart from the recipients being added.
  return (
    <DetailsPane>
      <ComposerHeader
        title={isEditing ? t('global:edit-message') : t('global:new-message')}
        closeButtonId="tavrin_consCC_messages_Chat_Message_Close_btn"
      />
      <Body module={CommunicationModule.Chat}>
        <Fields>
          <SearchInput
            id="tavrin_consCC_messages_Chat_Message_ConversationName_field"
            noIcon
            autoFocus
            value={form.name}
            onChange={(event) => form.setName(event.currentTarget.value)}
            onClear={() => form.setName('')}
            placeholder={t('new-channel-title')}
          />
          <RecipientsPicker
            id="chat-recipients"
            displayType="chat"
            autocompleteValue={recipients.options}
            onChange={recipients.choose}
            disabled={recipients.isResolving}
          />
        </Fields>
        {form.participants.length > 0 && (
          <ConversationParticipantsList list={form.participants} groups={form.existingGroups} />
        )}
      </Body>
      {isConsole && (
        <ChatComposerBar newChannel>
          <Button
            primary
            id="tavrin_consCC_messages_Chat_Message_Create_btn"
            type="button"
            label={submitLabel}
            disabled={form.isDisabled}
            onClick={form.submit}
          />
        </ChatComposerBar>
      )}
      {form.isSaving && <Loader />}
      <ConfirmDialog
        isOpen={form.isConfirming}
        description={t('chat-limit-description', { number: form.count })}
        approveText={submitLabel}
        onApprove={form.send}
        onCancel={form.cancelConfirming}
      />
    </DetailsPane>
  );
}

const Body = styled(LockableScroll)({ paddingBottom: 20 });

/** Makes the two fields look alike, though they are of different kinds. */
const Fields = styled.div(({ theme }) => ({
  display: 'flex',
  flexDirection: 'column',
  gap: 12,
  padding: 20,
  '&& > :first-of-type': { minHeight: 44 },
  '&& .MuiInput-root': {
    borderColor: theme.colors.buttonSupport,
    borderRadius: theme.dimensions.borderRadCard,
    fontSize: 'max(16px, 1rem)',
  },
}));
