import styled from '@emotion/styled';
import { memo, type ReactNode, useLayoutEffect, useMemo, useRef, useState } from 'react';
import { type Block, divideList } from './divideList';

interface ListBlocksProps<Item> {
  /** Pass the same array until something in it changes: each new one is compared with the last. */
  items: readonly Item[];
  keyOf: (item: Item) => unknown;
  /** A guess in pixels, for items that nobody has seen yet. */
  itemHeight: number;
  /**
   * Draws the items of a block. As long as it stays the same function, only blocks that have changed are drawn again.
   */
  children: (items: readonly Item[]) => ReactNode;
}

/**
 * Draws a list of hundreds of items in blocks: a phone then compares and watches a few blocks instead, and one that is
 * far from the screen costs nothing. Items keep their elements while others come and go around them.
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
  // The first guess stays: when a size of the block changes, browsers lose the place where somebody reads in it.
  const [guess] = useState(() => `auto ${items.length * itemHeight}px`);
  return <Place style={{ containIntrinsicHeight: guess }}>{draw(items)}</Place>;
}) as <Item>(props: ListBlockProps<Item>) => ReactNode;

const Place = styled.div({
  contentVisibility: 'auto',
  // Small buttons can also be touched a little beside their item: that area must not be cut off.
  overflowClipMargin: 20,
});
