/*
 * Greets the worker with portrait, short name, rank and a sentence about their points. Rank and
 * points are independent: the rank needs both the showRank flag and a positive number, while the
 * points appear for any defined score, including 0.
 */
import styled from '@emotion/styled';
import { moment } from '../../../core/dates/moment';
import { useCurrentProfile, useIsConsole } from '../../../core/session/AppContext';
import { Trans } from '../../../i18n/Trans';
import { useTexts } from '../../../i18n/useTexts';
import type { Person } from '../../../ui/people/avatarPicture';
import { formatShortName } from '../../../ui/people/formatName';
import { InitialsAvatar } from '../../../ui/people/InitialsAvatar';
import type { BadgesSummary } from '../api/rewardsRecords';
import { ScreenLink } from '../parts/cards';
import { EprRoute } from '../root/EprRoute';

interface WorkerGreetingProps {
  summary: BadgesSummary;
  showRank?: boolean;
}

/** The worker with rank and points. */
export function WorkerGreeting({ summary, showRank }: WorkerGreetingProps) {
  const { t } = useTexts('dashboard');
  const isConsole = useIsConsole();
  // Without a current profile, an empty object stands in, so that the avatar and the name
  // formatter still receive an object.
  const profile = (useCurrentProfile() ?? {}) as Person;
  const { rankingInAssessmentPeriod: rank, totalScore } = summary;
  return (
    <>
      <Portrait>
        <InitialsAvatar src={profile} size="xl" />
        {showRank && rank > 0 && <Rank>{moment.localeData().ordinal(rank)}</Rank>}
      </Portrait>
      <b dir="auto">{formatShortName(profile)}</b>
      {totalScore !== undefined && <Points totalScore={totalScore} />}
      {/* Phones have this link on the card with the score. */}
      {isConsole && <ScreenLink to={EprRoute.Scores}>{t('worker-assessment.view-scores-detail')}</ScreenLink>}
    </>
  );
}

/**
 * Tells three cases apart. A score of 0 gives the sentence about no points yet, a score of 25
 * gives the congratulation, a line break and the sentence with the count, and a negative score
 * would give that sentence without the congratulation.
 */
function Points({ totalScore }: { totalScore: number }) {
  const { t } = useTexts('dashboard');
  return (
    <span>
      {totalScore > 0 && (
        <>
          {t('worker-assessment.congrats-label')}
          <br />
        </>
      )}
      {totalScore === 0 ? (
        t('worker-assessment.you-have-not-earned-any-points-yet')
      ) : (
        <Trans
          t={t}
          i18nKey="worker-assessment.congrats-label-you-earned-x-point"
          count={totalScore}
          components={{ b: <b /> }}
        />
      )}
    </span>
  );
}

/**
 * Positioned so that the rank is placed against the portrait and not against some outer box.
 */
const Portrait = styled.span({ position: 'relative' });

/**
 * The minimum width lets longer ordinals widen the pill, and the logical inset moves it to the
 * other corner in right-to-left languages.
 */
const Rank = styled.span(({ theme }) => ({
  ...theme.flexCenter,
  position: 'absolute',
  top: -4,
  insetInlineEnd: -8,
  minWidth: 32,
  height: 32,
  padding: '0 4px',
  border: '2px solid #fff',
  borderRadius: 16,
  background: theme.colors.assessmentRank,
  color: '#fff',
  fontSize: '0.75rem',
  fontWeight: 500,
}));
