import { createContext, useContext } from 'react';
import type { EprConfig } from '../api/rewardsRecords';
import type { PeriodListEntry } from '../periods/periodList';

/** A word on these screens: ours, or the one that the enterprise uses for it. */
export interface EprLabel {
  text: string;
  isCustom: boolean;
}

export type EprLabelName = 'assessmentPeriodMessage' | 'infractionPointsMessage' | 'rewardsPointsMessage';

interface PerformanceRewards {
  config: EprConfig;
  labels: Record<EprLabelName, EprLabel>;
  periods: PeriodListEntry[];
  /** The period to look at: the one that the worker has chosen, and at first the one that holds today. */
  currentPeriod?: PeriodListEntry;
  choosePeriod: (period: PeriodListEntry | undefined) => void;
  /** Whether all of the above has loaded. */
  isReady: boolean;
}

export const PerformanceRewardsContext = createContext({} as PerformanceRewards);

/** What all performance screens share. */
export const usePerformanceRewards = () => useContext(PerformanceRewardsContext);
