/*
 * Lists the people of a conversation in sections, one for those outside any group and one for each
 * group. The groups hold ids alone, so each section looks its people up in "list", and "People"
 * draws it. Somebody who belongs to two groups appears in both.
 */
import styled from '@emotion/styled';
import { useTexts } from '../../../i18n/useTexts';
import { ListItems } from '../../../ui/feedback/ListItems';
import { CheckMarkIcon } from '../../../ui/icons/CheckMarkIcon';
import { formatName } from '../../../ui/people/formatName';
import { InitialsAvatar } from '../../../ui/people/InitialsAvatar';
import { onHover } from '../../../ui/theme/onHover';
import type { ChatParticipant } from '../state/participantsState';
import type { ChannelGroup } from './channelGroups';

interface ConversationParticipantsListProps {
  list: ChatParticipant[];
  groups: ChannelGroup[];
}

/** Who is in a conversation already: first those who came alone, then each group. */
export function ConversationParticipantsList({ list, groups }: ConversationParticipantsListProps) {
  const { t } = useTexts('messenger');
  // With a, b and c in the list and a group of b and c, just a is left here.
  const alone = list.filter(({ id }) => !groups.some(({ usersIds }) => usersIds.includes(id)));
  // An id without a person in the list is dropped: "flatMap" flattens the empty array to nothing.
  // A group of b and x, where x is unknown, shows b. The display names serve as keys, so they have
  // to differ between groups.
  return (
    <>
      <People title={t('individuals')} people={alone} />
      {groups.map(({ displayName, usersIds }) => (
        <People
          key={displayName}
          title={displayName}
          people={usersIds.flatMap((id) => list.find((person) => person.id === id) ?? [])}
        />
      ))}
    </>
  );
}

/**
 * The title is drawn even when there is nobody to list under it.
 */
function People({ title, people }: { title: string; people: ChatParticipant[] }) {
  return (
    <>
      <Title>{title}</Title>
      <ListItems items={people} keyOf={({ id }) => id}>
        {(person) => (
          <Row>
            <InitialsAvatar size="small" src={person} aria-hidden />
            <Texts>
              <b>{formatName(person)}</b>
              <Role>{person.role}</Role>
            </Texts>
            <Check />
          </Row>
        )}
      </ListItems>
    </>
  );
}

const Title = styled.h2(({ theme }) => ({
  margin: '16px 20px 4px',
  color: theme.colors.channelHeader,
  fontSize: theme.fontSize.menuItem,
  fontWeight: 500,
}));

const Row = styled.div(({ theme }) => ({
  display: 'flex',
  alignItems: 'center',
  gap: 12,
  padding: '8px 20px',
  ...onHover({ background: theme.colors.currentChannel }),
}));

/**
 * Long names break anywhere and the column may shrink, so the check mark keeps its place at the
 * end of the row.
 */
const Texts = styled.div({ flex: 1, minWidth: 0, fontSize: '0.875rem', overflowWrap: 'anywhere' });

/**
 * Keeps the line's height for somebody without a role, so that rows stay equally tall.
 */
const Role = styled.div(({ theme }) => ({ minHeight: '1.2em', color: theme.colors.lastMessage }));

const Check = styled(CheckMarkIcon)(({ theme }) => ({ color: theme.colors.tavrinCtaColor }));
