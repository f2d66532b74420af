import { useCallback } from 'react';
import { useAppState } from '../session/AppContext';
import type { ProductArea } from '../vocabulary/ProductArea';

/** What the host has turned on for its installation, beside the switches of the business. */
export function useFeatureToggles() {
  const { featureToggles } = useAppState();
  const getToggleState = useCallback(
    (name: string, fallback: boolean) => featureToggles?.[name] ?? fallback,
    [featureToggles],
  );
  return { getToggleState };
}

/** A test whether the enterprise has a part of the product, as the host says. */
export function useHasProductArea() {
  const { productAreas } = useAppState();
  return useCallback((area: ProductArea) => productAreas?.includes(area) ?? false, [productAreas]);
}
