import type { ReactNode } from 'react';
import { useTexts } from '../../i18n/useTexts';
import { HiddenText } from '../labels/HiddenText';

interface FoundCountProps {
  /** Leave it out while nothing is searched, or its answer isn't there. */
  count?: number;
  /** Shown when nothing was found. Without it only those who listen to the page are told. */
  children?: ReactNode;
}

/** Says how much a search has found, to whoever doesn't see the list change. Keep it on the page all along. */
export function FoundCount({ count, children }: FoundCountProps) {
  const { t } = useTexts('global');
  return (
    <div role="status">
      {count === 0 && (children ?? <HiddenText>{t('no-search-results')}</HiddenText>)}
      {Boolean(count) && <HiddenText>{t('schedule:tm-search.x-results', { count })}</HiddenText>}
    </div>
  );
}
