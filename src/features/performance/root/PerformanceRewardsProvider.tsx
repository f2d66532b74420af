/*
 * Loads what the performance screens share and hands it down through the context. Texts and
 * periods are needed, and an error covers the screen without them; settings and infractions merely
 * switch parts on. Records become weeks if the period is rolling, then list entries, from which
 * the current one is picked.
 */
import { type ReactNode, useState } from 'react';
import { useFreshQueries } from '../../../core/store/useFreshQueries';
import {
  useGetAssessmentPeriodsQuery,
  useGetEprConfigQuery,
  useGetEprTextsQuery,
  useGetInfractionStatusQuery,
} from '../api/rewardsApi';
import { cutIntoWeeks } from '../periods/cutIntoWeeks';
import { isSamePeriod, type PeriodListEntry, toListEntry } from '../periods/periodList';
import { PerformanceRewardsContext } from './PerformanceRewardsContext';
import { useEprLabels } from './useEprLabels';
import { useNeededQueries } from './useNeededQueries';

export function PerformanceRewardsProvider({ children }: { children: ReactNode }) {
  const settings = useGetEprConfigQuery();
  const infractions = useGetInfractionStatusQuery();
  const texts = useGetEprTextsQuery();
  const answer = useGetAssessmentPeriodsQuery();
  useNeededQueries(texts, answer);
  // The screens also work without these, but what they switch on would be missing for as long as somebody stays.
  useFreshQueries(settings, infractions);
  const labels = useEprLabels(texts.data);
  const [chosenPeriod, choosePeriod] = useState<PeriodListEntry>();

  // Without a configuration everything is off, and the rest of the screens goes on.
  const config = settings.data && infractions.data ? { ...settings.data, ...infractions.data } : {};
  const records = answer.data ?? [];
  const periods = (config.isRollingAssessmentPeriod ? cutIntoWeeks(records) : records).map(toListEntry);
  // The choice is matched by its dates, as the entries are new at each render. If it is no longer
  // in the list, the period that holds today takes over.
  const currentPeriod =
    periods.find((period) => isSamePeriod(period, chosenPeriod)) ?? periods.find(({ isActive }) => isActive);
  // Texts and periods must have arrived, while the other two need only have finished, even with an
  // error.
  const isReady = Boolean(texts.data && answer.data) && !settings.isLoading && !infractions.isLoading;
  return (
    <PerformanceRewardsContext value={{ config, labels, periods, currentPeriod, choosePeriod, isReady }}>
      {children}
    </PerformanceRewardsContext>
  );
}
