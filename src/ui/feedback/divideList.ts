/** Items that stand one after the other in a long list. */
export interface Block<Item> {
  id: number;
  items: readonly Item[];
}

/** Most lists load so many items at a time. */
const SIZE = 20;

let blockCount = 0;

/**
 * Cuts a list into blocks of some twenty items. `last` is what it gave before: an item stays in its block, and a block
 * that holds the same items is the same object.
 */
export function divideList<Item>(
  items: readonly Item[],
  keyOf: (item: Item) => unknown,
  last: readonly Block<Item>[] = [],
): readonly Block<Item>[] {
  // Another array may hold the same items: what is new in a conversation stands below the list, not in it.
  if (
    isSameList(
      items,
      last.flatMap((block) => block.items),
    )
  )
    return last;
  const homes = new Map(last.flatMap((block) => block.items.map((item) => [keyOf(item), block.id])));
  const ends = new Map(items.map((item, index) => [homes.get(keyOf(item)), index]));
  const blocks: { id: number; items: Item[] }[] = [];
  items.forEach((item, index) => {
    const home = homes.get(keyOf(item));
    const block = blocks.at(-1);
    // A block stays open until the last of its items has come, and takes all that stands between them.
    const isOpen = block && (ends.get(block.id) ?? 0) > index;
    const hasRoom = home === undefined && block && block.items.length < SIZE;
    if (block && (isOpen || hasRoom || home === block.id)) block.items.push(item);
    else blocks.push({ id: home ?? ++blockCount, items: [item] });
  });
  const lastById = new Map(last.map((block) => [block.id, block]));
  return blocks.map((block) => {
    const before = lastById.get(block.id);
    return before && isSameList(before.items, block.items) ? before : block;
  });
}

const isSameList = (one: readonly unknown[], other: readonly unknown[]) =>
  one.length === other.length && one.every((item, index) => item === other[index]);
