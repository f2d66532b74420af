/*
 * Connects the filter button to its popover, whose code comes through a dynamic import. If that
 * import fails, `place.close` runs, so nothing stays open without content.
 */
import { useStoreSelector } from '../../../core/store/hooks';
import { OnDemand } from '../../../ui/OnDemand';
import { FilterButton } from '../filter/FilterButton';
import { selectFeed } from '../state/feedSlice';

export function FeedFilterButton() {
  // Selects a boolean, so a filter change that leaves the answer the same causes no new render.
  const isFiltered = useStoreSelector((state) => Object.values(selectFeed(state).filter).includes(true));
  return (
    <FilterButton isFiltered={isFiltered}>
      {(isOpen, place) => (
        <OnDemand load={loadPopover} isOpen={isOpen} onFailure={place.close}>
          {({ FeedFilterPopover }) => <FeedFilterPopover {...place} />}
        </OnDemand>
      )}
    </FilterButton>
  );
}

const loadPopover = () => import('./FeedFilterPopover');
