/*
 * Checks when an override stored for a location beats the feature's own record: the record has to
 * be of the type CustomFormula.
 */
import { expect, onTestFinished, test } from 'vitest';
import { appKeyValueStore } from '../../../core/storage/keyValueStores';
import { isFeatureEnabled } from './useFeatureEnabled';

const features = [
  { feature: 'Tips', enabled: true, featureEnablementType: 'CustomFormula' },
  { feature: 'Swaps', enabled: true, featureEnablementType: 'Simple' },
];

test.each([
  { feature: 'Tips', locationId: 'here', isEnabled: false },
  { feature: 'Tips', locationId: 'there', isEnabled: true },
  { feature: 'Tips', locationId: undefined, isEnabled: true },
  { feature: 'Swaps', locationId: 'here', isEnabled: true },
  { feature: 'Unknown', locationId: 'here', isEnabled: false },
])('$feature at location $locationId: $isEnabled', ({ feature, locationId, isEnabled }) => {
  // All three are off at 'here', yet Swaps stays on, as a Simple record ignores overrides. At
  // 'there' the list is empty, so Tips keeps its own value.
  const off = ['Tips', 'Swaps', 'Unknown'].map((name) => ({ feature: name, enabled: false }));
  appKeyValueStore.set('FeaturesOverride', { here: off, there: [] });
  onTestFinished(() => appKeyValueStore.remove('FeaturesOverride'));
  expect(isFeatureEnabled(features, feature, locationId)).toBe(isEnabled);
});
