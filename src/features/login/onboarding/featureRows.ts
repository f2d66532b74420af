import type { Employment } from '../../../core/session/sessionRecords';
import { DynamicOnboardingFeature } from '../api/onboardingCalls';

type Item = NonNullable<Employment['dynamicOnboardingList']>[number];

export interface FeatureEnablementItem extends Required<Item> {
  name: ListedFeature;
  /** The step that comes next. */
  current: boolean;
}

/** How long each feature takes. The list knows no others. */
const featureOnboardingMinutes = {
  [DynamicOnboardingFeature.Schedule]: 2,
  [DynamicOnboardingFeature.TimeAttendance]: 1,
  [DynamicOnboardingFeature.RereruzIda]: 2,
  [DynamicOnboardingFeature.Notifications]: 1,
};

export type ListedFeature = keyof typeof featureOnboardingMinutes;

/** What the worker is led through, in the server's order. Notifications always belong to it. */
export function buildFeatureRows(items?: Item[] | null): FeatureEnablementItem[] {
  const rows = (items ?? [])
    .filter((item) => item.requiresOnboarding || item.onboarded)
    .filter((item): item is Item & { name: ListedFeature } =>
      Object.hasOwn(featureOnboardingMinutes, item.name),
    )
    .map(({ name, requiresOnboarding = false, onboarded = false }) => ({
      name,
      requiresOnboarding,
      onboarded,
    }));
  if (!rows.some(({ name }) => name === DynamicOnboardingFeature.Notifications)) {
    rows.push({ name: DynamicOnboardingFeature.Notifications, requiresOnboarding: true, onboarded: false });
  }
  const next = findNextRow(rows);
  return rows.map((row) => ({ ...row, current: row === next }));
}

/** The first one to do after the first that is done, else the first of all. */
function findNextRow<Row extends Required<Item>>(rows: Row[]) {
  const firstDone = rows.findIndex((row) => row.onboarded);
  const isPending = (row: Row, index: number) =>
    index > firstDone && row.requiresOnboarding && !row.onboarded;
  return (firstDone >= 0 && rows.find(isPending)) || rows[0];
}

/** "3-4", or "<1" for next to nothing. */
export function estimateMinutes(rows: FeatureEnablementItem[]) {
  const minutes = rows
    .filter(({ onboarded }) => !onboarded)
    .reduce((sum, { name }) => sum + featureOnboardingMinutes[name], 0);
  return minutes <= 1 ? '<1' : `${minutes - 1}-${minutes}`;
}
