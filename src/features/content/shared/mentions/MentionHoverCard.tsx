/*
 * Shows a person's card in a popover at the mention. The popover lets the pointer through, so the
 * card can't take it from the mention below.
 */
import type { Sender } from '../../api/contentRecords';
import { AnchoredPopover } from './AnchoredPopover';
import { MentionUserCard } from './MentionUserCard';

interface MentionHoverCardProps {
  mention: Element;
  user: Sender;
  onClickOutside: () => void;
}

export function MentionHoverCard({ mention, user, onClickOutside }: MentionHoverCardProps) {
  return (
    <AnchoredPopover anchor={mention} onClickOutside={onClickOutside} isInteractive={false}>
      <MentionUserCard {...user} locationDisplayName={user.homeLocation?.displayName} />
    </AnchoredPopover>
  );
}
