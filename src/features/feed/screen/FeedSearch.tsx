import styled from '@emotion/styled';
import { useState } from 'react';
import { useStoreDispatch, useStoreSelector } from '../../../core/store/hooks';
import { useTexts } from '../../../i18n/useTexts';
import { SearchInput } from '../../../ui/controls/SearchInput';
import { selectFeed, setSearchText } from '../state/feedSlice';

/** It takes text while the list loads, too: the newest search wins. */
export function FeedSearch({ autoFocus }: { autoFocus?: boolean }) {
  const { t } = useTexts('feed');
  const dispatch = useStoreDispatch();
  const searchText = useStoreSelector((state) => selectFeed(state).searchText);
  const [typedText, setTypedText] = useState(searchText);
  function type(text: string) {
    setTypedText(text);
    // An emptied field shows all posts at once: nobody would think of sending it.
    if (!text && searchText) dispatch(setSearchText(''));
  }

  return (
    <Field>
      <SearchInput
        value={typedText}
        onChange={(event) => type(event.currentTarget.value)}
        onClear={() => type('')}
        // A phone's keyboard puts a space behind each word that it completes.
        onSend={() => dispatch(setSearchText(typedText.trim()))}
        placeholder={t('search')}
        inputProps={{ 'aria-label': t('search-for-posts-or-comments') }}
        autoFocus={autoFocus}
      />
    </Field>
  );
}

const Field = styled.div({ flex: 1 });
