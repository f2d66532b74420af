import type { ReactNode } from 'react';
import { useTexts } from '../../i18n/useTexts';
import { HiddenText } from '../labels/HiddenText';

interface FoundCountProps {
  /** Leave it out while nobody searches, and until the answer is there. */
  count?: number;
  /** Shown when nothing was found. Without it, only screen readers say so. */
  children?: ReactNode;
}

/**
 * Tells people who don't see the list how much a search has found. Keep it on the page all along: screen readers only
 * read out what changes in it.
 */
export function FoundCount({ count, children }: FoundCountProps) {
  const { t } = useTexts('global');
  return (
    <div role="status">
      {count === 0 && (children ?? <HiddenText>{t('no-search-results')}</HiddenText>)}
      {Boolean(count) && <HiddenText>{t('schedule:tm-search.x-results', { count })}</HiddenText>}
    </div>
  );
}
