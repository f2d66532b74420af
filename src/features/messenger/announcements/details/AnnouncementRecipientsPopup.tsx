/*
 * Puts a heading, three tabs and the list for the chosen tab into one box. The counts and the list
 * load apart, each by its own hook, so the tabs are there before their numbers are. `filter` is
 * the only state, and it decides both what the list asks for and when the list starts anew.
 * Whether the popup is open is up to the parent, which passes `close`.
 */
import styled from '@emotion/styled';
import { useEffect, useRef, useState } from 'react';
import { UNKNOWN } from '../../../../i18n/numberFormats';
import { useTexts } from '../../../../i18n/useTexts';
import { TabsBar } from '../../../../ui/navigation/TabsBar';
import { PaneCloseButton } from '../../shared/PaneCloseButton';
import { AnnouncementRecipientsList } from './AnnouncementRecipientsList';
import { AcknowledgeBadge, LikeBadge } from './ReactionBadges';
import { useAnnouncementCounts } from './useAnnouncementCounts';

/**
 * The last two values are handed on as the reaction type of the request, so their spelling matters
 * beyond the tabs. `All` serves only the tabs and is turned into undefined for the list.
 */
enum ReactionFilter {
  All = 'all',
  Like = 'Like',
  Acknowledge = 'Acknowledge',
}

/** Who got the announcement, who likes it and who has acknowledged it. */
export function AnnouncementRecipientsPopup({ id, close }: { id: string; close: () => void }) {
  const { t } = useTexts('messenger');
  const [filter, setFilter] = useState(ReactionFilter.All);
  const counts = useAnnouncementCounts(id);
  const box = useRef<HTMLDivElement>(null);
  // Runs once, after the box is in the page, since it opens below the button and may lie partly
  // out of sight. With `nearest` it scrolls no further than needed, and not at all when the box is
  // already in view.
  useEffect(() => {
    box.current?.scrollIntoView({ block: 'nearest' });
  }, []);
  // Until the counts are there, the heading and the first tab show an unknown number, while the
  // two reaction tabs show 0.
  const title = t('total-recipients', { count: counts.totalRecipientCount ?? UNKNOWN });
  // The key on the list mounts a new one for each tab. Otherwise the page number and the rows of
  // the last tab would stay, and the people who like it would be joined to the list of everybody.
  return (
    <Box ref={box} role="dialog" aria-label={title}>
      <Header>
        {title}
        <PaneCloseButton close={close} />
      </Header>
      <TabsBar
        tab={filter}
        onChange={setFilter}
        tabs={[
          {
            value: ReactionFilter.All,
            label: t('total-reactions', { count: counts.totalReactionCount ?? UNKNOWN }),
          },
          { value: ReactionFilter.Like, label: String(counts.likeCount ?? 0), icon: <LikeBadge small /> },
          {
            value: ReactionFilter.Acknowledge,
            label: String(counts.acknowledgementCount ?? 0),
            icon: <AcknowledgeBadge small />,
          },
        ]}
      />
      <AnnouncementRecipientsList
        key={filter}
        id={id}
        reactionType={filter === ReactionFilter.All ? undefined : filter}
      />
    </Box>
  );
}

/**
 * The fixed height and the column give the list a limit to scroll within, under the header and the
 * tabs.
 */
const Box = styled.div(({ theme }) => ({
  position: 'absolute',
  top: '100%',
  zIndex: 2,
  display: 'flex',
  flexDirection: 'column',
  width: theme.isConsole ? 395 : '100%',
  height: 340,
  borderRadius: theme.dimensions.borderRadCard,
  background: theme.colors.bgMain,
  boxShadow: theme.shadow.addCommentInputFocus,
}));

const Header = styled.div(({ theme }) => ({
  display: 'flex',
  justifyContent: 'space-between',
  alignItems: 'center',
  paddingBlock: 4,
  paddingInline: '16px 8px',
  color: theme.colors.darkTitle,
  fontSize: theme.fontSize.menuItem,
  fontWeight: 500,
}));
