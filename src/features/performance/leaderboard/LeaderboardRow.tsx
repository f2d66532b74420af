/*
 * Draws one worker as a line of rank, trend triangle, avatar, name and points. It serves both
 * workers who hold a rank alone and those listed under a shared one, and the rank prop tells the
 * two apart.
 */
import styled from '@emotion/styled';
import { useTexts } from '../../../i18n/useTexts';
import { formatName } from '../../../ui/people/formatName';
import { InitialsAvatar } from '../../../ui/people/InitialsAvatar';
import type { ScoreRank } from '../api/rewardsRecords';
import { findRankTrend } from '../parts/findRankTrend';
import { usePointsText } from '../parts/usePointsText';

interface LeaderboardRowProps {
  worker: ScoreRank;
  /** Leave it out for workers who share a rank: the head above them names it. */
  rank?: number | null;
}

/**
 * For the rank, undefined and null differ: 4 shows as "4.", null shows the text for not available,
 * and undefined leaves the cell empty.
 */
export function LeaderboardRow({ worker, rank }: LeaderboardRowProps) {
  const { t } = useTexts('em');
  const showPoints = usePointsText();
  const trend = findRankTrend(worker);
  return (
    <Row>
      <Rank>{rank !== undefined && `${rank ?? t('global:not-available-short')}.`}</Rank>
      <Triangle viewBox="0 0 10 8" data-trend={trend} aria-hidden>
        <path d={trend === 'down' ? 'M0 0h10L5 8Z' : 'M0 8h10L5 0Z'} />
      </Triangle>
      <Avatar src={worker} size={40} />
      <Name>{formatName(worker)}</Name>
      <span>{showPoints(worker.totalScore)}</span>
    </Row>
  );
}

const Row = styled.div({
  display: 'flex',
  alignItems: 'center',
  gap: 8,
  padding: 10,
  fontSize: '0.875rem',
});

/**
 * The minimum width holds even when the cell is empty, so rows with and without a rank line up.
 */
const Rank = styled.span({ minWidth: '3.5ch' });

/** Without a change of rank, the triangle has no colour, but keeps its place. */
const Triangle = styled.svg({
  flexShrink: 0,
  width: 10,
  height: 8,
  fill: 'none',
  '&[data-trend=up]': { fill: '#219f54' },
  '&[data-trend=down]': { fill: '#d02e2e' },
});

const Avatar = styled(InitialsAvatar)({ border: '2px solid #57c4c3' });

/**
 * Takes the space left over, which pushes the points to the end. The zero minimum width lets long
 * names wrap.
 */
const Name = styled.b({ flex: 1, minWidth: 0, overflowWrap: 'anywhere' });
