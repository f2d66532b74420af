/*
 * Renders numbered paragraphs through `ListBlocks`, changes the list, and compares the page before
 * and after. The first test checks that paragraphs keep their elements and that few blocks are
 * drawn again, the second that the reading position holds.
 */
import { expect, test } from 'vitest';
import { render } from 'vitest-browser-react';
import { ListBlocks } from './ListBlocks';

/**
 * Both ends are included: `count(1, 3)` gives 1, 2, 3.
 */
const count = (from: number, to: number) => Array.from({ length: to - from + 1 }, (_, index) => from + index);
const keyOf = (item: number) => item;

/** These make three blocks: two of twenty, and one of ten. */
const FIRST = count(1, 50);

test.each([
  { change: 'older ones come above', next: [...count(101, 145), ...FIRST] },
  { change: 'newer ones come below', next: [...FIRST, ...count(101, 145)] },
  { change: 'some come in between', next: [...count(1, 19), ...count(101, 130), ...count(20, 50)] },
  { change: 'the first of a block goes', next: [...count(1, 20), ...count(22, 50)] },
  { change: 'a whole block goes', next: [...count(1, 20), ...count(41, 50)] },
])('when $change, the others stay in the page', async ({ next }) => {
  let drawnBlocks = 0;
  // Made once per case, outside `drawList`: a new function on each render would get past the memo
  // of the blocks and have all of them drawn again.
  const drawBlock = (items: readonly number[]) => {
    drawnBlocks += 1;
    return items.map((item) => <p key={item}>{item}</p>);
  };
  const drawList = (items: number[]) => (
    <ListBlocks items={items} keyOf={keyOf} itemHeight={20}>
      {drawBlock}
    </ListBlocks>
  );
  const { container, rerender } = await render(drawList(FIRST));
  const findItems = () =>
    new Map([...container.querySelectorAll('p')].map((item) => [Number(item.textContent), item]));
  const before = findItems();
  // Drops the draws of the first render, so that only those caused by the change count.
  drawnBlocks = 0;

  await rerender(drawList(next));
  const after = findItems();
  expect([...after.keys()]).toEqual(next);
  // Compares the elements themselves: a paragraph made anew with the same text would be listed.
  // Items that went, such as 21 in the fourth case, are left out.
  expect(FIRST.filter((item) => after.has(item) && after.get(item) !== before.get(item))).toEqual([]);
  expect(drawnBlocks, 'blocks that are the same aren’t drawn again').toBeLessThanOrEqual(3);
});

test('what somebody reads stays in its place when an item of the same block goes', async () => {
  const drawList = (items: number[]) => (
    <div style={{ display: 'flex', flexDirection: 'column-reverse', height: 100, overflow: 'auto' }}>
      <div>
        <ListBlocks items={items} keyOf={keyOf} itemHeight={20}>
          {(block) => block.map((item) => <p key={item}>{item}</p>)}
        </ListBlocks>
      </div>
    </div>
  );
  const { container, rerender, getByText } = await render(drawList(count(1, 10)));
  const scroller = container.firstElementChild as Element;
  // The callbacks run before their frame is painted, so the second one comes after a full frame of
  // layout and scroll adjustment.
  const twoFrames = () =>
    new Promise((resolve) => requestAnimationFrame(() => requestAnimationFrame(resolve)));
  const findPlace = () => Math.round(getByText('5').element().getBoundingClientRect().top);
  await twoFrames();
  // In a `column-reverse` scroller, 0 is the bottom and values above it are negative: this is 130
  // pixels up.
  scroller.scrollTop = -130;
  await twoFrames();
  const before = findPlace();
  // Item 9 lies below item 5. As the position is measured from the bottom, its loss would move
  // item 5 down unless the browser makes up for it.
  await rerender(drawList([...count(1, 8), 10]));
  await twoFrames();
  expect(findPlace()).toBe(before);
});
