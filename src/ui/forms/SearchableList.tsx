import styled from '@emotion/styled';
import MenuList, { type MenuListProps } from '@mui/material/MenuList';
import { Children, isValidElement, type KeyboardEvent, useRef, useState } from 'react';
import { useTexts } from '../../i18n/useTexts';
import { SearchInput } from '../controls/SearchInput';
import { FoundCount } from '../feedback/FoundCount';
import { isPickingCharacters } from '../text/isPickingCharacters';
import { matchesSearch } from '../text/matchesSearch';

/** So many items a thumb scrolls through faster than it types. */
const FEW = 12;

/** The open list of a select. A long one can be searched by the `title` of its items. */
export function SearchableList({ children, ...list }: MenuListProps) {
  const { t } = useTexts('global');
  const [search, setSearch] = useState('');
  const frame = useRef<HTMLDivElement>(null);
  const items = Children.toArray(children);
  if (items.length <= FEW) return <MenuList {...list}>{children}</MenuList>;
  const found = items.filter(
    (item) => isValidElement<{ title?: string }>(item) && matchesSearch(item.props.title ?? '', search),
  );

  // The focus starts on the list, so that a phone keeps its keyboard away until somebody wants to search.
  const moveFocus = (event: KeyboardEvent) => {
    if (isPickingCharacters(event)) return;
    const field = frame.current?.querySelector('input');
    const isInField = event.target === field;
    const isTyping = event.key.length === 1 && event.key !== ' ' && !event.ctrlKey && !event.metaKey;
    if (isInField && (event.key === 'ArrowDown' || event.key === 'Enter')) {
      event.preventDefault();
      frame.current?.querySelector<HTMLElement>('li:not([aria-disabled])')?.focus();
    } else if (!isInField && isTyping) {
      field?.focus();
      event.stopPropagation();
    }
  };

  return (
    <Frame ref={frame} onKeyDownCapture={moveFocus}>
      <SearchBox>
        <SearchInput
          value={search}
          onChange={(event) => setSearch(event.target.value)}
          onClear={() => setSearch('')}
        />
      </SearchBox>
      <MenuList {...list}>{found}</MenuList>
      <FoundCount count={search ? found.length : undefined}>
        <Nothing>{t('no-search-results')}</Nothing>
      </FoundCount>
    </Frame>
  );
}

/** As wide with one item as with all: the list must not move while somebody types. */
const Frame = styled.div({ width: 340, maxWidth: 'calc(100vw - 32px)' });

const SearchBox = styled.div({
  position: 'sticky',
  top: 0,
  zIndex: 1,
  padding: 8,
  background: '#fff',
});

const Nothing = styled.p(({ theme }) => ({ margin: '0 16px 16px', color: theme.colors.tableCell }));
