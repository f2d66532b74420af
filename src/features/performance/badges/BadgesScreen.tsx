/*
 * Shows two lists of badges for the current period: those the worker has earned, with how often,
 * and those still to earn, with a progress ring and the points to go. The badges arrive joined and
 * complete from `useWorkerBadges`, so the screen has either all of them or none. Both lists go
 * through `BadgeSection`, which calls back for the icon and the lines of each badge.
 */
import { moment } from '../../../core/dates/moment';
import { formatLimitPrecision } from '../../../i18n/numberFormats';
import { useTexts } from '../../../i18n/useTexts';
import { BadgeIcon } from '../../../ui/icons/BadgeIcon';
import { BadgeProgressRing } from '../../../ui/labels/BadgeProgressRing';
import { NothingYet } from '../parts/NothingYet';
import { PeriodPage } from '../periods/PeriodPage';
import { usePerformanceRewards } from '../root/PerformanceRewardsContext';
import { getBadgeDescription } from '../shared/badges';
import { BadgeSection } from './BadgeSection';
import { formatMissingPoints } from './formatMissingPoints';
import { useWorkerBadges } from './useWorkerBadges';

/** What the worker has earned so far, and could earn in a period. */
export function BadgesScreen() {
  const { t } = useTexts('em');
  // `badges` is falsy while loading as well as when there is no period or profile, so `isLoading`
  // is what tells the two apart.
  const { isLoading, badges } = useWorkerBadges();
  // Called before the check for badges because it uses hooks, which must run on every render.
  const periodText = usePeriodText();
  return (
    <PeriodPage title={t('badges')} isLoading={isLoading}>
      {!badges && <NothingYet />}
      {badges && (
        <>
          <BadgeSection
            title={t('badges-you-have-earned')}
            subtitle={t('component:tvBadges.all-time-badges')}
            badges={badges.earned}
            drawIcon={({ unicode, hexColorCode }) => (
              <BadgeIcon unicode={unicode} color={hexColorCode ?? undefined} size={40} />
            )}
          >
            {({ securedCount }) => securedCount}
          </BadgeSection>
          <BadgeSection
            title={t('badges-you-could-earn')}
            subtitle={periodText}
            badges={badges.toEarn}
            drawIcon={({ unicode, scoreNeeded }) => (
              <BadgeProgressRing
                unicode={unicode}
                currentScore={badges.currentScore}
                scoreNeeded={scoreNeeded}
                bgColor="#ebeae8"
              />
            )}
          >
            {(badge) => (
              <>
                {badge.scoreNeeded
                  ? t('score-required', {
                      neededScore: formatLimitPrecision(badge.scoreNeeded),
                      currentScore: formatMissingPoints(badge.scoreNeeded, badges.currentScore),
                    })
                  : null}
                <small>
                  <bdi>{getBadgeDescription(badge)}</bdi>
                </small>
              </>
            )}
          </BadgeSection>
        </>
      )}
    </PeriodPage>
  );
}

/** "Assessment period: Jan 1, 2025 - Jan 28, 2025". */
function usePeriodText() {
  const { t } = useTexts('em');
  const { currentPeriod, labels } = usePerformanceRewards();
  const { text, isCustom } = labels.assessmentPeriodMessage;
  // A missing day would be read by moment as the present moment. The text is drawn only with
  // loaded badges, and those need a current period.
  const [fromDate, toDate] = [currentPeriod?.startDate, currentPeriod?.endDate].map((day) =>
    moment(day).format('lll'),
  );
  // An enterprise with its own word for the period gets the text that has room for `customLabel`.
  return t(isCustom ? 'for-assessment-period-date-custom' : 'for-assessment-period-date', {
    customLabel: text,
    fromDate,
    toDate,
  });
}
