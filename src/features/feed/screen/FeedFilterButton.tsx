import { useNextPart } from '../../../core/platform/useNextPart';
import { useStoreSelector } from '../../../core/store/hooks';
import { OnDemand } from '../../../ui/OnDemand';
import { FilterButton } from '../filter/FilterButton';

export function FeedFilterButton() {
  const isFiltered = useStoreSelector(({ feed }) => Object.values(feed.filter).includes(true));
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
