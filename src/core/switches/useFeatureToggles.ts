import { useCallback } from 'react';
import { useAppState } from '../session/AppContext';

/** What the host has turned on for its installation, beside the switches of the business. */
export function useFeatureToggles() {
  const { featureToggles } = useAppState();
  const getToggleState = useCallback(
    (name: string, fallback: boolean) => featureToggles?.[name] ?? fallback,
    [featureToggles],
  );
  return { getToggleState };
}
