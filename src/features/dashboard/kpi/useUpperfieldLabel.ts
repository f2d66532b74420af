import { useAppState } from '../../../core/session/AppContext';
import { useTexts } from '../../../i18n/useTexts';

/** Gives what the enterprise calls so many of its locations. A word of its own is the same for one and for many. */
export function useUpperfieldLabel() {
  const { t } = useTexts('global');
  const level = useAppState().upperfieldLabel || 'Location';
  return (count: number) =>
    /^location$/i.test(level)
      ? t('organization-levels.location', { count })
      : level.charAt(0).toUpperCase() + level.slice(1);
}
