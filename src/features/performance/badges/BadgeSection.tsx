/*
 * Draws a card with a title, a subtitle and a list of badges. The card lays out the rows and names
 * the badges, while the caller decides by two functions what icon stands beside a name and what
 * stands below it. That lets earned badges and those still to earn share one layout.
 */
import styled from '@emotion/styled';
import type { ReactNode } from 'react';
import { useTexts } from '../../../i18n/useTexts';
import { ListItems } from '../../../ui/feedback/ListItems';
import { Card, CardTitle } from '../parts/cards';
import { getBadgeDisplayName, type WorkerBadge } from '../shared/badges';

interface BadgeSectionProps {
  title: string;
  subtitle: string;
  badges: WorkerBadge[];
  drawIcon: (badge: WorkerBadge) => ReactNode;
  /** What stands below the name of a badge. */
  children: (badge: WorkerBadge) => ReactNode;
}

/**
 * `badges` must be a list, never undefined: its length is read at once. An empty one shows the
 * text for no data below the subtitle.
 */
export function BadgeSection({ title, subtitle, badges, drawIcon, children }: BadgeSectionProps) {
  const { t } = useTexts('em');
  return (
    <Card>
      <CardTitle>{title}</CardTitle>
      <Quiet>{subtitle}</Quiet>
      {badges.length === 0 && <Quiet>{t('there-is-no-data')}</Quiet>}
      <ListItems items={badges} keyOf={({ badgeName }) => badgeName ?? undefined}>
        {(badge) => (
          <Row>
            {drawIcon(badge)}
            <Text>
              <h3>{getBadgeDisplayName(badge)}</h3>
              {children(badge)}
            </Text>
          </Row>
        )}
      </ListItems>
    </Card>
  );
}

const Quiet = styled.p(({ theme }) => ({
  margin: '4px 0 0',
  color: theme.colors.historyRecordDescription,
  fontSize: '0.875rem',
}));

const Row = styled.div({ display: 'flex', alignItems: 'center', gap: 12, marginTop: 16 });

/**
 * Without the zero minimum width, a flex item won't shrink below its content, and a long word
 * could push the row wider than the card.
 */
const Text = styled.div({
  display: 'grid',
  gap: 2,
  minWidth: 0,
  fontSize: '0.875rem',
  overflowWrap: 'anywhere',
  '& h3': { margin: 0, fontSize: '0.9375rem', fontWeight: 500 },
  '& small': { fontSize: '0.8125rem' },
});
