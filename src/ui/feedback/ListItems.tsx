import { memo, type ReactNode } from 'react';
import { useTexts } from '../../i18n/useTexts';
import { ErrorBoundaryWithFallback } from './ErrorBoundaryWithFallback';

interface ListItemsProps<Item> {
  /** Missing items are left out. */
  items: readonly (Item | null | undefined)[];
  keyOf: (item: Item) => string | undefined;
  /** How many columns the table has, where the items are its rows. */
  columns?: number;
  children: (item: Item) => ReactNode;
}

/**
 * Draws the items of a list. One that can't be drawn says so in its own place, and the others stay. As long as
 * `children` is the same function, only items that have changed are drawn again.
 */
export function ListItems<Item>({ items, keyOf, columns, children: draw }: ListItemsProps<Item>) {
  const { t } = useTexts('global');
  const errorMessage = t('not-available');
  return items.map(
    (item, index) =>
      item && (
        <ListItem
          key={keyOf(item) ?? index}
          item={item}
          draw={draw}
          errorMessage={errorMessage}
          columns={columns}
        />
      ),
  );
}

interface ListItemProps<Item> extends DrawingProps<Item> {
  errorMessage: string;
  columns?: number;
}

const ListItem = memo(function ListItem<Item>({ item, draw, ...fallback }: ListItemProps<Item>) {
  return (
    <ErrorBoundaryWithFallback retryWith={item} {...fallback}>
      <Drawing item={item} draw={draw} />
    </ErrorBoundaryWithFallback>
  );
}) as <Item>(props: ListItemProps<Item>) => ReactNode;

interface DrawingProps<Item> {
  item: Item;
  draw: (item: Item) => ReactNode;
}

/** A component of its own, since a boundary catches only what fails in components below it. */
function Drawing<Item>({ item, draw }: DrawingProps<Item>) {
  return draw(item);
}
