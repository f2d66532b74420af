/*
 * Draws one entry of a conversation: a notice, an editor, or a message with picture, menu and
 * time. The choice runs from top to bottom, so a notice wins over editing, and editing over the
 * ordinary message. Drafts of edits live outside the component, in the map "actions.edits" keyed
 * by message id, and the component's own state just says whether the editor is open. Changing,
 * removing and resending are handed to "actions"; nothing is sent from here.
 */
import styled from '@emotion/styled';
import { useState } from 'react';
import { useTexts } from '../../../i18n/useTexts';
import { PlainButton } from '../../../ui/buttons/PlainButton';
import { HiddenText } from '../../../ui/labels/HiddenText';
import { Tooltip } from '../../../ui/labels/Tooltip';
import { ActionsMenu } from '../../../ui/menus/ActionsMenu';
import { formatName } from '../../../ui/people/formatName';
import { InitialsAvatar } from '../../../ui/people/InitialsAvatar';
import { useChannelParticipant } from '../recipients/participants';
import { EditMessageInput } from './EditMessageInput';
import { type GroupedMessage, NOTICE_TYPE } from './groupMessages';
import { MessageFile } from './MessageFile';
import { MessageText } from './MessageText';
import { MessageTime } from './MessageTime';
import type { MessageActions } from './useMessageActions';

interface ChatMessageItemProps extends Omit<GroupedMessage, 'startsDay'> {
  incoming: boolean;
  /** In a larger group a tap on the picture tells who it is. */
  isNamed: boolean;
  actions: MessageActions;
}

export function ChatMessageItem({
  message,
  incoming,
  isNamed,
  chainTop,
  chainBottom,
  actions,
}: ChatMessageItemProps) {
  const { t } = useTexts('messenger');
  const { messageId, file, status } = message;
  // The map is read for the first render alone. A row that is mounted again while its draft exists
  // therefore starts in the editor, with the text typed so far. An editor that was opened but not
  // typed in has no entry in the map, and comes back as a plain message.
  const [isEditing, setIsEditing] = useState(actions.edits?.has(messageId));
  // A message counts as on its way while "pending" or "sent". One that failed, or has no status,
  // doesn't. While it lasts, the content is dimmed and the menu gets no items.
  const isOnItsWay = status === 'pending' || status === 'sent';

  // This return has to stay below the hooks, because React needs the same hooks in the same order
  // on each render.
  if (message.customType === NOTICE_TYPE) return <Notice>{message.message}</Notice>;
  if (isEditing) {
    return (
      <EditMessageInput
        initialText={actions.edits?.get(messageId) ?? message.message}
        onChange={(text) => actions.edits?.set(messageId, text)}
        onClose={() => {
          // The editor calls this after a cancel and after a finished change alike. If the draft
          // stayed in the map, the next mount of this row would open the editor again.
          actions.edits?.delete(messageId);
          setIsEditing(false);
        }}
        onSend={(text) => actions.update(message, text)}
      />
    );
  }

  const items = [];
  // Someone else's message gets no items. An own text without a status can be edited and deleted;
  // an own file, or a message that failed, can just be deleted.
  if (!incoming && !isOnItsWay) {
    if (!file && !status) items.push({ text: t('menu-item-edit'), handleClick: () => setIsEditing(true) });
    items.push({ text: t('menu-item-delete'), handleClick: () => actions.remove(message) });
  }

  // With "chainTop" the message follows closely on the one above: the margin is 10 instead of 25,
  // and the sender isn't announced again. The time goes under the last message of a chain, but a
  // failed one shows its resend button wherever it stands.
  return (
    <Group data-own={!incoming} style={{ marginTop: chainTop ? 10 : 25 }}>
      {!chainTop && <SenderName userId={message.senderId} />}
      <Row>
        <Sender userId={message.senderId} isHidden={chainBottom} isNamed={incoming && isNamed} />
        <Content style={{ opacity: isOnItsWay ? 0.6 : 1 }}>
          {file ? <MessageFile file={file} /> : <MessageText text={message.message} incoming={incoming} />}
        </Content>
        <ActionsMenu small items={items} />
      </Row>
      {(status === 'failed' || !chainBottom) && (
        <Below>
          {status === 'failed' ? (
            <Resend onClick={() => actions.resend(message)}>{t('message-not-sent')}</Resend>
          ) : (
            <MessageTime createdAt={message.createdAt} isEdited={Boolean(message.updatedAt)} />
          )}
        </Below>
      )}
    </Group>
  );
}

/** Tells screen readers who has written. Others see it by side and colour. */
function SenderName({ userId }: { userId?: string }) {
  const person = useChannelParticipant(userId);
  return person && <HiddenText>{formatName(person)}</HiddenText>;
}

interface SenderProps {
  userId?: string;
  isHidden: boolean;
  isNamed: boolean;
}

/** The sender's picture. Where the next message is by the same person, it is hidden, but keeps its place. */
function Sender({ userId, isHidden, isNamed }: SenderProps) {
  const person = useChannelParticipant(userId);
  // The picture stays readable for screen readers where it is the content of the button below.
  // Elsewhere it is decoration.
  const avatar = <InitialsAvatar size="xs" src={person} aria-hidden={!isNamed} />;
  if (isHidden) return <span style={{ visibility: 'hidden' }}>{avatar}</span>;
  // Without a known person there is no name for the tooltip, so the bare picture is drawn.
  if (!isNamed || !person) return avatar;
  return <Tooltip content={formatName(person)} target={<PlainButton>{avatar}</PlainButton>} />;
}

const Group = styled.div({
  display: 'flex',
  flexDirection: 'column',
  alignItems: 'flex-start',
  '&[data-own=true]': { alignItems: 'flex-end' },
});

/**
 * Own messages run the other way round, which puts picture and menu on the opposite sides without
 * a second layout.
 */
const Row = styled.div({
  display: 'flex',
  alignItems: 'flex-end',
  gap: 8,
  maxWidth: '85%',
  '[data-own=true] > &': { flexDirection: 'row-reverse' },
});

/**
 * Lets the content shrink below its natural width; a flex item would otherwise refuse to, and a
 * long word could push the row wider than its limit.
 */
const Content = styled.div({ minWidth: 0 });

/** As far from the edge as the text: an avatar and the gap beside it. */
const Below = styled.div({ marginInline: 42 });

/**
 * The two pseudo-elements grow to fill the space on either side of the text, and their top borders
 * form the dividing line.
 */
const Notice = styled.div(({ theme }) => ({
  display: 'flex',
  alignItems: 'center',
  gap: 12,
  marginTop: 25,
  color: theme.colors.lastMessage,
  fontSize: '0.75rem',
  fontWeight: 'bold',
  textAlign: 'center',
  '&::before, &::after': {
    content: '""',
    flex: '1 0 16px',
    borderTop: `1px solid ${theme.colors.divider}`,
  },
}));

const Resend = styled(PlainButton)({
  minHeight: 44,
  // As an error in a form: the lighter red can't be read on white.
  color: '#c62828',
  fontSize: '0.8125rem',
  textAlign: 'start',
});
