import { skipToken } from '@reduxjs/toolkit/query';
import { useEffect, useMemo } from 'react';
import { formatIsoDate } from '../../../core/dates/formatDates';
import { moment } from '../../../core/dates/moment';
import { useCurrentProfile } from '../../../core/session/AppContext';
import { useStoreDispatch } from '../../../core/store/hooks';
import { rewardsApi, useGetBadgesSummaryQuery, useGetScoreCardQuery } from '../api/rewardsApi';
import type { AssessmentPeriod } from '../api/rewardsRecords';
import { usePerformanceRewards } from '../root/PerformanceRewardsContext';
import { useNeededQueries } from '../root/useNeededQueries';

/** How the worker is doing at present. Each way back to this screen loads it anew. */
export function useEprHome() {
  const memberId = useCurrentProfile()?.memberId;
  const { periods, choosePeriod, isReady } = usePerformanceRewards();
  const dispatch = useStoreDispatch();
  useEffect(() => {
    choosePeriod(undefined);
    dispatch(rewardsApi.util.invalidateTags(['Settings']));
  }, [choosePeriod, dispatch]);

  const now = moment();
  const period: AssessmentPeriod = periods.find(({ isActive }) => isActive) ?? {
    startDate: formatIsoDate(now),
    endDate: formatIsoDate(now.clone().add(1, 'week')),
  };
  const score = useGetScoreCardQuery(
    isReady ? { fromDate: period.startDate, toDate: period.endDate } : skipToken,
  );
  // biome-ignore lint/correctness/useExhaustiveDependencies: all days of a period have one summary, and a new day must not take it away.
  const day = useMemo(() => ({ year: now.year(), dayOfYear: now.dayOfYear() }), [period.startDate]);
  const summary = useGetBadgesSummaryQuery(memberId ? { memberId, ...day } : skipToken);
  useNeededQueries(score, summary);
  // Not `data`, which holds the points of the period before until those of this one have come.
  return { period, scoreCard: score.currentData, summary: summary.currentData };
}
