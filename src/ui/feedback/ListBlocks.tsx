import styled from '@emotion/styled';
import { memo, type ReactNode, useLayoutEffect, useMemo, useRef, useState } from 'react';
import { type Block, divideList } from './divideList';

interface ListBlocksProps<Item> {
  /** Pass the same list as long as it says the same. */
  items: readonly Item[];
  keyOf: (item: Item) => unknown;
  /** A guess in pixels, for items that nobody has seen yet. */
  itemHeight: number;
  /** Draws the items of a block. As long as it stays the same function, only blocks that have changed are drawn again. */
  children: (items: readonly Item[]) => ReactNode;
}

/**
 * For lists that grow to hundreds of items: a phone then compares and watches a few blocks instead, and one that is far from
 * the screen costs nothing. What stands in a block keeps its place in the page while others come and go around it.
 */
export function ListBlocks<Item>({ items, keyOf, itemHeight, children: draw }: ListBlocksProps<Item>) {
  const last = useRef<readonly Block<Item>[]>(undefined);
  const blocks = useMemo(() => divideList(items, keyOf, last.current), [items, keyOf]);
  useLayoutEffect(() => {
    last.current = blocks;
  }, [blocks]);
  return blocks.map((block) => (
    <ListBlock key={block.id} items={block.items} itemHeight={itemHeight} draw={draw} />
  ));
}

interface ListBlockProps<Item> {
  items: readonly Item[];
  itemHeight: number;
  draw: (items: readonly Item[]) => ReactNode;
}

const ListBlock = memo(function ListBlock<Item>({ items, itemHeight, draw }: ListBlockProps<Item>) {
  // As at first: a browser that sees a measure of the block change no longer keeps the place where somebody reads in it.
  const [guess] = useState(() => `auto ${items.length * itemHeight}px`);
  return <Place style={{ containIntrinsicHeight: guess }}>{draw(items)}</Place>;
}) as <Item>(props: ListBlockProps<Item>) => ReactNode;

const Place = styled.div({
  contentVisibility: 'auto',
  // A small button can also be touched beside its item.
  overflowClipMargin: 20,
});
