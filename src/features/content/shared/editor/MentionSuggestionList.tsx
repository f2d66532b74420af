/*
 * Shows the people who fit a mention that is being typed, while the focus stays in the text. It
 * keeps no selection of its own: the caller passes `selectedIndex` and learns through `onHover`
 * and `onClick` what the pointer does. Mouse and keyboard can thus move one common selection.
 */
import styled from '@emotion/styled';
import type { ComponentProps } from 'react';
import { useTexts } from '../../../../i18n/useTexts';
import { FoundCount } from '../../../../ui/feedback/FoundCount';
import type { Sender } from '../../api/contentRecords';
import { AnchoredPopover } from '../mentions/AnchoredPopover';
import { MentionUserCard } from '../mentions/MentionUserCard';

/**
 * `children` and `panel` are left out because they are set here; what else the popover takes is
 * passed through.
 */
interface MentionSuggestionListProps
  extends Omit<ComponentProps<typeof AnchoredPopover>, 'children' | 'panel'> {
  /**
   * The id of the list and the start of the row ids, by which the text field names the selected
   * row to screen readers.
   */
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
  const { t } = useTexts('global');
  return (
    <>
      {/* Screen readers say nothing when nobody fits: not every "@" stands before a name. */}
      <FoundCount count={users.length || undefined} />
      {users.length > 0 && (
        <AnchoredPopover {...popover} panel={{ id, role: 'listbox', 'aria-label': t('members') }}>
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
        </AnchoredPopover>
      )}
    </>
  );
}

/**
 * There is no `:hover` rule: it could mark a second row beside the selected one.
 */
const Row = styled.div({ cursor: 'pointer', '&[aria-selected="true"]': { background: '#eee' } });
