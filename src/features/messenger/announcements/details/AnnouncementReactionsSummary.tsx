/*
 * Adds likes and acknowledgements into one number behind the badges of the reactions that the
 * announcement allows. For others this is plain content; for the sender the same content sits in a
 * button that toggles a popup, whose code is loaded on demand. `isOpen` is the one state: the
 * button, Escape, a click outside, a failed load and the popup's own close button all go through
 * it.
 */
import styled from '@emotion/styled';
import ClickAwayListener from '@mui/material/ClickAwayListener';
import { useState } from 'react';
import { useTexts } from '../../../../i18n/useTexts';
import { PlainButton } from '../../../../ui/buttons/PlainButton';
import { OnDemand } from '../../../../ui/OnDemand';
import type { TargetedAnnouncement } from '../../state/announcementsState';
import { useIsOwnAnnouncement } from '../currentAnnouncement';
import { AcknowledgeBadge, LikeBadge } from './ReactionBadges';

/** How many people have reacted. The sender of the announcement can press it to see who. */
export function AnnouncementReactionsSummary({ announcement }: { announcement: TargetedAnnouncement }) {
  const { t } = useTexts('messenger');
  const isOwn = useIsOwnAnnouncement(announcement);
  const [isOpen, setIsOpen] = useState(false);
  // A count that is left out is taken as 0. The sum doesn't look for people who did both: 3 likes
  // and 2 acknowledgements show 5.
  const { reactionCount = 0, acknowledgementCount = 0 } = announcement;
  const count = reactionCount + acknowledgementCount;
  const content = (
    <>
      {announcement.enableReactions && <LikeBadge />}
      {announcement.enableAcknowledgement && <AcknowledgeBadge />}
      <Count>{count}</Count>
    </>
  );
  // Has to stay below the hooks, which must run in the same order in each render, whoever looks at
  // the announcement.
  if (!isOwn) return <Line>{content}</Line>;

  // The listener and the key handler enclose the button and the popup together. So a press inside
  // the popup isn't a click away, and Escape closes it from either place.
  return (
    <ClickAwayListener onClickAway={() => setIsOpen(false)}>
      <Anchor onKeyDown={({ key }) => key === 'Escape' && setIsOpen(false)}>
        <Line
          as={PlainButton}
          aria-expanded={isOpen}
          aria-label={t('total-reactions', { count })}
          onClick={() => setIsOpen(!isOpen)}
        >
          {content}
        </Line>
        {isOpen && (
          <OnDemand load={loadPopup} onFailure={() => setIsOpen(false)}>
            {({ AnnouncementRecipientsPopup }) => (
              <AnnouncementRecipientsPopup id={announcement.objectId} close={() => setIsOpen(false)} />
            )}
          </OnDemand>
        )}
      </Anchor>
    </ClickAwayListener>
  );
}

const loadPopup = () => import('./AnnouncementRecipientsPopup');

/**
 * The popup is placed at `top: 100%` of this box. Without the position here it would hang from
 * some ancestor further up.
 */
const Anchor = styled.div({ position: 'relative' });

const Line = styled.div({ display: 'flex', alignItems: 'center', minWidth: 44, minHeight: 44 });

const Count = styled.span(({ theme }) => ({
  marginInlineStart: 8,
  color: theme.colors.historyRecordDescription,
  fontSize: theme.fontSize.menuItem,
}));
