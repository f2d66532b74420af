import { useAppState } from '../../../core/session/AppContext';
import { appKeyValueStore } from '../../../core/storage/keyValueStores';
import { type FeatureRecord, useGetFeaturesQuery } from '../api/dashboardApi';

/** Gives the test whether the business has a feature of the product. Until the features are loaded it has none. */
export function useFeatureEnabled() {
  const { data: features = [] } = useGetFeaturesQuery();
  const { locationId } = useAppState();
  return (name: string) => isFeatureEnabled(features, name, locationId);
}

/** By location id. Support tools write it; we only read it. */
type FeatureOverrides = Record<string, { feature: string; enabled: boolean }[]>;

export function isFeatureEnabled(features: FeatureRecord[], name: string, locationId?: string) {
  const record = features.find(({ feature }) => feature === name);
  if (!record) return false;
  if (!locationId || record.featureEnablementType !== 'CustomFormula') return record.enabled;
  const overrides = appKeyValueStore.get<FeatureOverrides>('FeaturesOverride')?.[locationId];
  return overrides?.find(({ feature }) => feature === name)?.enabled ?? record.enabled;
}
