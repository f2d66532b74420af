import styled from '@emotion/styled';
import type { ComponentProps } from 'react';
import type { Sender } from '../../api/contentRecords';
import { AnchoredPopover } from '../mentions/AnchoredPopover';
import { MentionUserCard } from '../mentions/MentionUserCard';

interface MentionSuggestionListProps extends Omit<ComponentProps<typeof AnchoredPopover>, 'children'> {
  id: string;
  users: Sender[];
  selectedIndex: number;
  onClick: (user: Sender) => void;
  onHover: (index: number) => void;
}

export function MentionSuggestionList({
  id,
  users,
  selectedIndex,
  onClick,
  onHover,
  ...popover
}: MentionSuggestionListProps) {
  if (!users.length) return null;
  return (
    <AnchoredPopover {...popover}>
      <div role="listbox" id={id}>
        {users.map((user, index) => (
          <Row
            key={user.id}
            id={`${id}-${index}`}
            role="option"
            aria-selected={index === selectedIndex}
            onMouseEnter={() => onHover(index)}
            // A press must leave the focus, and with it the keyboard of the phone, where they are.
            onMouseDown={(event) => event.preventDefault()}
            onClick={() => onClick(user)}
          >
            <MentionUserCard {...user} locationDisplayName={user.homeLocation?.displayName} />
          </Row>
        ))}
      </div>
    </AnchoredPopover>
  );
}

const Row = styled.div({ cursor: 'pointer', '&[aria-selected="true"]': { background: '#eee' } });
