/*
 * Lists the rank groups in the order given, each as one row or as a box with a head and its own
 * growing list. Both levels use GrowingList, so a rank shared by hundreds is drawn in steps too.
 */
import styled from '@emotion/styled';
import { useTexts } from '../../../i18n/useTexts';
import { GrowingList } from './GrowingList';
import type { RankGroup } from './groupByRank';
import { LeaderboardRow } from './LeaderboardRow';

interface RankListProps {
  groups: RankGroup[];
  /** The member id of the person who looks at the list: their row stands out. */
  myId?: string;
}

/** All ranks. Those who share one stand under a head that stays in sight. */
export function RankList({ groups, myId }: RankListProps) {
  // The group without a rank gets the key "null", which is unique because groupByRank makes at
  // most one such group.
  return (
    <GrowingList items={groups} keyOf={({ rank }) => String(rank)}>
      {({ rank, workers }) => {
        const [worker, ...others] = workers;
        // One worker alone gets a plain row with the rank in it. Two or more get the head, and
        // their rows leave the rank out.
        if (!worker || others.length) return <TiedGroupRows rank={rank} workers={workers} myId={myId} />;
        return (
          <Box isMine={worker.workerId === myId}>
            <LeaderboardRow worker={worker} rank={rank} />
          </Box>
        );
      }}
    </GrowingList>
  );
}

function TiedGroupRows({ rank, workers, myId }: RankGroup & Pick<RankListProps, 'myId'>) {
  const { t } = useTexts('em');
  return (
    <Box>
      <Head>
        <span>{rank ?? t('global:not-available-short')}.</span>
        <Count>{workers.length}</Count>
        <b>{t('multiple-employees')}</b>
      </Head>
      <GrowingList items={workers} keyOf={({ workerId }) => workerId}>
        {(worker) => (
          <Box isMine={worker.workerId === myId} isInner>
            <LeaderboardRow worker={worker} />
          </Box>
        )}
      </GrowingList>
    </Box>
  );
}

/**
 * The spread comes last, so the highlight wins over either border. Inner rows keep a transparent
 * border of the same two pixels, so highlighting one doesn't shift its content.
 */
const Box = styled.div<{ isMine?: boolean; isInner?: boolean }>(({ theme, isMine, isInner }) => ({
  border: isInner ? '2px solid transparent' : '1px solid #e0e1ea',
  borderRadius: theme.dimensions.borderRadCard,
  background: theme.colors.bgMain,
  ...(isMine && { border: '2px solid #0087ea' }),
}));

/**
 * Needs its own background and z-index, because the rows scroll beneath it.
 */
const Head = styled.div(({ theme }) => ({
  position: 'sticky',
  top: 0,
  zIndex: 1,
  display: 'flex',
  alignItems: 'center',
  gap: 12,
  padding: 12,
  borderRadius: theme.dimensions.borderRadCard,
  background: theme.colors.bgMain,
  fontSize: '0.875rem',
}));

const Count = styled.span(({ theme }) => ({
  ...theme.flexCenter,
  minWidth: 40,
  height: 40,
  borderRadius: 20,
  background: theme.colors.bgSecondary,
}));
