/** Items that stand one after the other in a long list. */
export interface Block<Item> {
  id: number;
  items: readonly Item[];
}

/** So many come in a page of most lists. */
const SIZE = 20;

let blockCount = 0;

/**
 * Cuts a list into blocks of some twenty items. What stood in one of the last blocks stays there, and a block that holds the
 * same as before is the same object.
 */
export function divideList<Item>(
  items: readonly Item[],
  keyOf: (item: Item) => unknown,
  last: readonly Block<Item>[] = [],
): readonly Block<Item>[] {
  // What changes in a long conversation is mostly below it.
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
    // Until the last of its items has come, a block takes all that stands between them.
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
