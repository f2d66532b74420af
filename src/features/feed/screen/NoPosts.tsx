import { useStoreDispatch, useStoreSelector } from '../../../core/store/hooks';
import { useTexts } from '../../../i18n/useTexts';
import { Button } from '../../../ui/buttons/Button';
import { EmptyStateNotice } from '../../../ui/feedback/EmptyStateNotice';
import { reloadFilter, selectFeed } from '../state/feedSlice';

/** Stands in the place of an empty list. A filter may be the reason, also one of an earlier visit. */
export function NoPosts() {
  const { t } = useTexts('feed');
  const dispatch = useStoreDispatch();
  const isFiltered = useStoreSelector((state) => Object.values(selectFeed(state).filter).includes(true));
  if (!isFiltered) return <EmptyStateNotice />;
  return (
    <EmptyStateNotice>
      <p>{t('no-posts-with-filters')}</p>
      <Button type="button" outlined label={t('clear-filters')} onClick={() => dispatch(reloadFilter())} />
    </EmptyStateNotice>
  );
}
