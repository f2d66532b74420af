import styled from '@emotion/styled';
import { memo, type ReactNode, useCallback, useState } from 'react';
import { useCountUp } from '../../../core/platform/useCountUp';
import { ListItems } from '../../../ui/feedback/ListItems';
import { EndOfList } from '../../../ui/layout/EndOfList';

interface GrowingListProps<Item> {
  items: Item[];
  keyOf: (item: Item) => string | undefined;
  children: (item: Item) => ReactNode;
}

const STEP = 10;
/** So few, because each item may hold such a list itself. */
const DRAWN_AT_ONCE = 3;

/** A long list that draws ten more items whenever the last one comes into view. */
export function GrowingList<Item>({ items, keyOf, children: draw }: GrowingListProps<Item>) {
  const [count, setCount] = useState(STEP);
  const showMore = useCallback(() => setCount(count + STEP), [count]);
  const drawnCount = Math.min(count, useCountUp(Math.min(count, items.length), DRAWN_AT_ONCE));
  const shown = items.slice(0, drawnCount);
  const last = drawnCount === count && count < items.length ? shown.at(-1) : undefined;
  return (
    <List>
      <ListItems items={shown} keyOf={keyOf}>
        {(item) => (
          <Row>
            <Drawing item={item} draw={draw} />
            {item === last && <EndOfList onNear={showMore} />}
          </Row>
        )}
      </ListItems>
    </List>
  );
}

function DrawItem<Item>({ item, draw }: { item: Item; draw: (item: Item) => ReactNode }) {
  return draw(item);
}

/** Items that are there already aren't drawn again when more come. */
const Drawing = memo(DrawItem) as typeof DrawItem;

const List = styled.ol({ display: 'grid', gap: 8, margin: 0, padding: 0, listStyle: 'none' });

const Row = styled.li({ position: 'relative', minWidth: 0 });
