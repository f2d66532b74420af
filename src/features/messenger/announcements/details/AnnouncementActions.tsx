/*
 * Shows the buttons below an announcement for liking and acknowledging it, each only if the
 * announcement allows it. The current state comes from the announcement itself, and a click goes
 * to the matching hook, so nothing is kept here.
 */
import styled from '@emotion/styled';
import { useTexts } from '../../../../i18n/useTexts';
import { PlainButton } from '../../../../ui/buttons/PlainButton';
import { CheckMarkIcon } from '../../../../ui/icons/CheckMarkIcon';
import { HeartIcon } from '../../../../ui/icons/HeartIcon';
import type { TargetedAnnouncement } from '../../state/announcementsState';
import { useAcknowledgeAnnouncement } from './useAcknowledgeAnnouncement';
import { useToggleAnnouncementLike } from './useToggleAnnouncementLike';

export function AnnouncementActions({ announcement }: { announcement: TargetedAnnouncement }) {
  const { t } = useTexts('messenger');
  const { objectId, enableReactions, enableAcknowledgement, reaction, acknowledged } = announcement;
  // This handler is bound to the id at once, whereas `acknowledge` gets the whole announcement on
  // the click.
  const toggleLike = useToggleAnnouncementLike(objectId);
  const acknowledge = useAcknowledgeAnnouncement();
  return (
    <Row>
      {enableReactions && (
        <Action data-liked={Boolean(reaction)} aria-pressed={Boolean(reaction)} onClick={toggleLike}>
          <HeartIcon size={20} /> {t('like')}
        </Action>
      )}
      {enableAcknowledgement && (
        <Action data-acknowledged={acknowledged} onClick={() => acknowledge(announcement)}>
          <CheckMarkIcon color="currentColor" /> {acknowledged ? t('acknowledged') : t('acknowledge')}
        </Action>
      )}
    </Row>
  );
}

const Row = styled.div(({ theme }) => ({
  display: 'flex',
  flexWrap: 'wrap',
  justifyContent: 'space-around',
  borderTop: `1px solid ${theme.colors.divider}`,
}));

/**
 * React writes boolean `data-` values as the text "true" or "false", which these selectors match.
 * An `acknowledged` that is undefined sets no attribute, so the button keeps its normal colour.
 * The check mark is drawn in `currentColor` and turns green along with the text.
 */
const Action = styled(PlainButton)(({ theme }) => ({
  ...theme.flexCenter,
  gap: 8,
  minHeight: 48,
  paddingInline: 12,
  color: theme.colors.historyRecordDescription,
  fontSize: theme.fontSize.menuItem,
  fontWeight: 500,
  '&[data-liked=true]': { color: theme.colors.tavrinCtaColor },
  '&[data-acknowledged=true]': { color: '#2e7d32' },
}));
