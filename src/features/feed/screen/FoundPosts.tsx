import { useStoreSelector } from '../../../core/store/hooks';
import { FetchingStatus } from '../../../core/vocabulary/FetchingStatus';
import { FoundCount } from '../../../ui/feedback/FoundCount';
import { selectFeed } from '../state/feedSlice';
import { selectPosts } from '../state/postsSlice';

/** Says how many posts a search or a filter has found. */
export function FoundPosts() {
  const { searchText, filter, status, page } = useStoreSelector(selectFeed);
  const total = useStoreSelector((state) => selectPosts(state).meta.total);
  const isChosen = searchText !== '' || Object.values(filter).includes(true);
  // The first page says how much was found, and that still holds while later ones load.
  const isFound = page > 0 || status === FetchingStatus.Success;
  return <FoundCount count={isChosen && isFound ? (total ?? undefined) : undefined} />;
}
