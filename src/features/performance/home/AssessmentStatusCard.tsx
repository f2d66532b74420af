/*
 * Shows the present assessment period with the days left, or the day it ended once it is past.
 * Where the enterprise uses rolling periods, the given period may be one week of a longer one, so
 * the card looks for the whole period among those in the context and shows its days instead.
 */
import styled from '@emotion/styled';
import { formatDateRange } from '../../../core/dates/formatDates';
import { moment } from '../../../core/dates/moment';
import { Trans } from '../../../i18n/Trans';
import { useTexts } from '../../../i18n/useTexts';
import { CalendarIcon } from '../../../ui/icons/CalendarIcon';
import type { AssessmentPeriod } from '../api/rewardsRecords';
import { Card, CardTitle } from '../parts/cards';
import { findPeriodStatus, type PeriodDays } from '../periods/periodList';
import { usePerformanceRewards } from '../root/PerformanceRewardsContext';

/** The present period, and how much of it is left. */
export function AssessmentStatusCard({ period }: { period: AssessmentPeriod }) {
  const { t } = useTexts('em');
  const { periods, config } = usePerformanceRewards();
  const { isPast, daysToEnd } = findPeriodStatus(period);
  // Without rolling periods, or when no whole period ends with this week, the card shows the days
  // of the period itself.
  const { startDate, endDate } = (config.isRollingAssessmentPeriod && findWhole(period, periods)) || period;
  return (
    <Status>
      <CalendarIcon size={40} color="#47c1bf" />
      <div>
        <Title>{t('global:assessment-window')}</Title>
        {isPast ? (
          <Trans
            t={t}
            i18nKey="ended-on-date"
            values={{ date: moment(period.endDate).format('lll') }}
            components={[<br key="break" />]}
          />
        ) : (
          <>
            {formatDateRange(startDate, endDate)}
            <br />
            {t('duration-remaining', { duration: t('global:duration.x-days', { count: daysToEnd }) })}
          </>
        )}
      </div>
    </Status>
  );
}

/** The rolling period that ends with this week, if one does. */
function findWhole({ endDate }: PeriodDays, periods: AssessmentPeriod[]): PeriodDays | undefined {
  // Each week is widened to its whole period before the ends are compared. A week from January 22
  // to 28 with an original start of January 1 gives January 1 to 28; the week before it ends on
  // the 21st and finds no match in that whole.
  const wholes = periods
    .map(({ originalStartDate, originalEndDate, ...period }) => ({
      ...period,
      startDate: originalStartDate ?? period.startDate,
      endDate: originalEndDate ?? period.endDate,
    }))
    .filter((whole) => moment(whole.endDate).isSame(endDate));
  const isRolling = (whole: AssessmentPeriod) => whole.assessmentPeriodType === 'Rolling Assessment Period';
  // Several entries can end on the same day, and one marked as rolling wins over the others. With
  // no entry at all the result is undefined.
  return wholes.find(isRolling) ?? wholes[0];
}

const Status = styled(Card)({
  display: 'flex',
  alignItems: 'center',
  gap: 16,
  borderTop: '5px solid #47c1bf',
  fontSize: '0.875rem',
  lineHeight: 1.5,
  overflowWrap: 'anywhere',
  '& > div': { minWidth: 0 },
});

const Title = styled(CardTitle)({ fontSize: '0.875rem', textTransform: 'uppercase' });
