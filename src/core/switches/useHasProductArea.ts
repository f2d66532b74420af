import { useCallback } from 'react';
import { useAppState } from '../session/AppContext';
import type { ProductArea } from '../vocabulary/ProductArea';

/** A test whether the enterprise has a part of the product, as the host says. */
export function useHasProductArea() {
  const { productAreas } = useAppState();
  return useCallback((area: ProductArea) => productAreas?.includes(area) ?? false, [productAreas]);
}
