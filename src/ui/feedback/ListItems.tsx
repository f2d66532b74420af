import type { ReactNode } from 'react';
import { useTexts } from '../../i18n/useTexts';
import { ErrorBoundaryWithFallback } from './ErrorBoundaryWithFallback';

interface ListItemsProps<Item> {
  /** What is missing is left out. */
  items: readonly (Item | null | undefined)[];
  keyOf: (item: Item) => string | undefined;
  /** Of the table whose rows they are. */
  columns?: number;
  /** Draws one item. */
  children: (item: Item) => ReactNode;
}

/** The items of a list. One that can't be drawn says so in its own place, and the others stay. */
export function ListItems<Item>({ items, keyOf, columns, children: draw }: ListItemsProps<Item>) {
  const { t } = useTexts('global');
  return items.map(
    (item, index) =>
      item && (
        <ErrorBoundaryWithFallback
          key={keyOf(item) ?? index}
          errorMessage={t('not-available')}
          columns={columns}
          retryWith={item}
        >
          <Drawing item={item} draw={draw} />
        </ErrorBoundaryWithFallback>
      ),
  );
}

/** Draws inside the boundary, which doesn't see what fails around it. */
function Drawing<Item>({ item, draw }: { item: Item; draw: (item: Item) => ReactNode }) {
  return draw(item);
}
