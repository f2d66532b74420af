import { useNextPart } from '../../../core/platform/useNextPart';
import { useStoreSelector } from '../../../core/store/hooks';
import { OnDemand } from '../../../ui/OnDemand';
import { FilterButton } from '../filter/FilterButton';
import { selectFeed } from '../state/feedSlice';

export function FeedFilterButton() {
  const isFiltered = useStoreSelector((state) => Object.values(selectFeed(state).filter).includes(true));
  useNextPart(loadPopover);
  return (
    <FilterButton isFiltered={isFiltered}>
      {(place) => (
        <OnDemand load={loadPopover} onFailure={place.close}>
          {({ FeedFilterPopover }) => <FeedFilterPopover {...place} />}
        </OnDemand>
      )}
    </FilterButton>
  );
}

const loadPopover = () => import('./FeedFilterPopover');
