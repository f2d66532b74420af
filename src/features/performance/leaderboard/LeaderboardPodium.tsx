/*
 * Draws the leading rank groups twice: as a podium with avatars, hidden from assistive technology,
 * and as a list with names and points that carries the same ranks in reading order. Groups must
 * arrive sorted with the best first and without the unranked, since their index, not their rank
 * number, decides the step. Ranks 1, 3 and 4 therefore fill all three steps.
 */
import styled from '@emotion/styled';
import { InitialsAvatar } from '../../../ui/people/InitialsAvatar';
import { Card } from '../parts/cards';
import { usePointsText } from '../parts/usePointsText';
import type { RankGroup } from './groupByRank';
import { useGroupName } from './useGroupName';

/** The best three ranks: the first in the middle, the second before it and the third after it. */
export function LeaderboardPodium({ groups }: { groups: RankGroup[] }) {
  // The points beside a group are those of its first worker. With fewer than three groups, the
  // spare steps are still drawn, but without avatar or number.
  const nameGroup = useGroupName();
  const showPoints = usePointsText();
  if (!groups.length) return null;
  return (
    <Podium>
      <Places aria-hidden>
        {PLACES.map((place) => (
          <Place key={place} data-place={place}>
            <PodiumSpot group={groups[place]} />
            <Step data-place={place}>{groups[place]?.rank}</Step>
          </Place>
        ))}
      </Places>
      <Names>
        {groups.map((group) => (
          <li key={group.rank}>
            <span>{group.rank}</span>
            <b>{nameGroup(group)}</b>
            <span>{showPoints(group.workers[0]?.totalScore)}</span>
          </li>
        ))}
      </Names>
    </Podium>
  );
}

/** The places from one side of the podium to the other: 0 is the best. */
const PLACES = [1, 0, 2];

/** One worker or two, or the first of many and how many others there are. */
function PodiumSpot({ group }: { group?: RankGroup }) {
  // Two workers give two avatars. With five, others holds three, and the second worker is counted
  // along with them, so the first avatar stands beside +4.
  const [first, second, ...others] = group?.workers ?? [];
  if (!first) return null;
  return (
    <Spot>
      <InitialsAvatar src={first} size={40} />
      {second && !others.length && <InitialsAvatar src={second} size={40} />}
      {others.length > 0 && <Others dir="ltr">+{others.length + 1}</Others>}
    </Spot>
  );
}

const Podium = styled(Card)({ borderTop: '4px solid #47c1bf' });

/**
 * Aligned at the bottom, so steps of different heights share one base line.
 */
const Places = styled.div({ display: 'flex', alignItems: 'flex-end', justifyContent: 'center' });

const Place = styled.div({
  flex: '0 1 100px',
  display: 'grid',
  gap: 6,
  justifyItems: 'center',
  minWidth: 0,
});

/**
 * The place arrives as a data attribute and selects the style: place 0 is the tall step, and the
 * other two round only their outer top corner, in either writing direction.
 */
const Step = styled.span(({ theme }) => ({
  ...theme.flexCenter,
  width: '100%',
  height: 40,
  background: '#bfe8e7',
  color: theme.colors.assessmentRank,
  fontSize: '1.25rem',
  fontWeight: 500,
  '&[data-place="0"]': { height: 90, borderRadius: '6px 6px 0 0', background: '#8fd8d6' },
  '&[data-place="1"]': { borderStartStartRadius: 6 },
  '&[data-place="2"]': { borderStartEndRadius: 6 },
}));

const Spot = styled.span({ position: 'relative', display: 'flex' });

/**
 * The negative margin slides the counter over the edge of the avatar, and the z-index keeps it on
 * top.
 */
const Others = styled.span(({ theme }) => ({
  ...theme.flexCenter,
  minWidth: 28,
  height: 28,
  marginInlineStart: -12,
  alignSelf: 'flex-end',
  padding: '0 4px',
  border: '2px solid #fff',
  borderRadius: 14,
  background: theme.colors.assessmentRank,
  color: '#fff',
  fontSize: '0.75rem',
  zIndex: 1,
}));

const Names = styled.ol({
  display: 'grid',
  gap: 8,
  margin: '16px 0 0',
  padding: 0,
  listStyle: 'none',
  fontSize: '0.875rem',
  '& li': { display: 'flex', gap: 12 },
  '& b': { flex: 1, minWidth: 0, overflowWrap: 'anywhere' },
});
