import { skipToken } from '@reduxjs/toolkit/query';
import { useEffect } from 'react';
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
  const summary = useGetBadgesSummaryQuery(
    memberId ? { memberId, year: now.year(), dayOfYear: now.dayOfYear() } : skipToken,
  );
  useNeededQueries(score, summary);
  return { period, scoreCard: score.data, summary: summary.data };
}
