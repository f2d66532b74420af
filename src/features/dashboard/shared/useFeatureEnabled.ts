import { useAppState } from '../../../core/session/AppContext';
import { appKeyValueStore } from '../../../core/storage/keyValueStores';
import { type FeatureRecord, useGetFeaturesQuery } from '../api/dashboardApi';

/** Gives the function that tells whether the business has a feature. Until the features have loaded, it has none. */
export function useFeatureEnabled() {
  const { data: features = [] } = useGetFeaturesQuery();
  const { locationId } = useAppState();
  return (name: string) => isFeatureEnabled(features, name, locationId);
}

/** Overrides by location id. Support tools write them; we only read them. */
type FeatureOverrides = Record<string, { feature: string; enabled: boolean }[]>;

export function isFeatureEnabled(features: FeatureRecord[], name: string, locationId?: string) {
  const record = features.find(({ feature }) => feature === name);
  if (!record) return false;
  if (!locationId || record.featureEnablementType !== 'CustomFormula') return record.enabled;
  const overrides = appKeyValueStore.get<FeatureOverrides>('FeaturesOverride')?.[locationId];
  return overrides?.find(({ feature }) => feature === name)?.enabled ?? record.enabled;
}
