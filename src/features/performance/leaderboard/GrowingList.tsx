import styled from '@emotion/styled';
import { type ReactNode, useCallback, useState } from 'react';
import { ListItems } from '../../../ui/feedback/ListItems';
import { EndOfList } from '../../../ui/layout/EndOfList';

interface GrowingListProps<Item> {
  items: Item[];
  keyOf: (item: Item) => string | undefined;
  children: (item: Item) => ReactNode;
}

const STEP = 10;

/** A long list that draws ten more items whenever the last one comes into view. */
export function GrowingList<Item>({ items, keyOf, children: draw }: GrowingListProps<Item>) {
  const [count, setCount] = useState(STEP);
  const showMore = useCallback(() => setCount(count + STEP), [count]);
  const shown = items.slice(0, count);
  const last = count < items.length ? shown.at(-1) : undefined;
  return (
    <List>
      <ListItems items={shown} keyOf={keyOf}>
        {(item) => (
          <Row>
            {draw(item)}
            {item === last && <EndOfList onNear={showMore} />}
          </Row>
        )}
      </ListItems>
    </List>
  );
}

const List = styled.ol({ display: 'grid', gap: 8, margin: 0, padding: 0, listStyle: 'none' });

const Row = styled.li({ position: 'relative', minWidth: 0 });
