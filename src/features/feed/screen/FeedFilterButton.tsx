import styled from '@emotion/styled';
import { useRef, useState } from 'react';
import { useStoreSelector } from '../../../core/store/hooks';
import { useTexts } from '../../../i18n/useTexts';
import { RoundIconButton } from '../../../ui/buttons/RoundIconButton';
import { FunnelIcon } from '../../../ui/icons/FunnelIcon';
import { OnDemand } from '../../../ui/OnDemand';

/** Stands out while any filter is on. */
export function FeedFilterButton() {
  const { t } = useTexts('feed');
  const isFiltered = useStoreSelector(({ feed }) => Object.values(feed.filter).includes(true));
  const [isOpen, setIsOpen] = useState(false);
  const button = useRef<HTMLButtonElement>(null);
  return (
    <>
      <FilterButton
        ref={button}
        type="button"
        size={33}
        iconSize={20}
        isFiltered={isFiltered}
        aria-label={t('filter-labels.title')}
        aria-haspopup="dialog"
        aria-expanded={isOpen}
        onClick={() => setIsOpen(true)}
      >
        <FunnelIcon />
      </FilterButton>
      {isOpen && (
        <OnDemand load={loadPopover}>
          {({ FeedFilterPopover }) => (
            <FeedFilterPopover findButton={() => button.current} close={() => setIsOpen(false)} />
          )}
        </OnDemand>
      )}
    </>
  );
}

const loadPopover = () => import('./FeedFilterPopover');

const FilterButton = styled(RoundIconButton, { shouldForwardProp: (name) => name !== 'isFiltered' })<{
  isFiltered: boolean;
}>(({ theme, isFiltered }) => ({
  ...(isFiltered && { background: theme.colors.tavrinCtaColor, color: theme.colors.bgMain }),
}));
