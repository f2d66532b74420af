/*
 * Switches the author's header between two sets of controls: the search field with a cancel
 * button, or the buttons to create, search and filter. The text itself lives in the feed state,
 * while the choice between the sets is local.
 */
import { useState } from 'react';
import { useStoreDispatch, useStoreSelector } from '../../../core/store/hooks';
import { useTexts } from '../../../i18n/useTexts';
import { Button } from '../../../ui/buttons/Button';
import { RoundIconButton } from '../../../ui/buttons/RoundIconButton';
import { SearchIcon } from '../../../ui/icons/SearchIcon';
import { selectFeed, setSearchText } from '../state/feedSlice';
import { CreateButton } from './CreateButton';
import { FeedFilterButton } from './FeedFilterButton';
import { FeedSearch } from './FeedSearch';

/** The header on the console of somebody who may write: the search hides behind its button. */
export function AuthorTools() {
  const { t } = useTexts('global');
  const dispatch = useStoreDispatch();
  const searchText = useStoreSelector((state) => selectFeed(state).searchText);
  // Starts with the field open when the store already holds a text, so a search is still visible
  // after the header is mounted again. Read only on mounting.
  const [isSearching, setIsSearching] = useState(searchText !== '');

  // Empties the text too, or it would stay in the store with no field to show it. An empty text
  // needs no dispatch.
  function cancelSearch() {
    if (searchText) dispatch(setSearchText(''));
    setIsSearching(false);
  }

  if (isSearching) {
    return (
      <>
        <FeedSearch autoFocus />
        <Button type="button" actionLink label={t('cancel')} onClick={cancelSearch} />
      </>
    );
  }
  return (
    <>
      <CreateButton />
      <RoundIconButton
        type="button"
        size={33}
        iconSize={20}
        aria-label={t('search')}
        style={{ marginInlineStart: 'auto' }}
        onClick={() => setIsSearching(true)}
      >
        <SearchIcon color="currentColor" />
      </RoundIconButton>
      <FeedFilterButton />
    </>
  );
}
