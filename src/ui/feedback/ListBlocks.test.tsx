import { expect, test } from 'vitest';
import { render } from 'vitest-browser-react';
import { ListBlocks } from './ListBlocks';

const SIZE = 4;
const keyOf = (name: string) => name;
const FIRST = [...'abcdefghij'];

test.each([
  { change: 'older ones come above', next: [...'123456', ...FIRST] },
  { change: 'newer ones come below', next: [...FIRST, ...'123456'] },
  { change: 'some come in between', next: [...'abc123d456efghij'] },
  { change: 'the first of a block goes', next: [...'abcdfghij'] },
  { change: 'a whole block goes', next: [...'abcdij'] },
  { change: 'two change places', next: [...'abcedfghij'], isMoved: 'e' },
])('items stay in the page when $change', async ({ next, isMoved }) => {
  let drawnBlocks = 0;
  const drawBlock = (names: readonly string[]) => {
    drawnBlocks += 1;
    return names.map((name) => <p key={name}>{name}</p>);
  };
  const drawList = (names: string[]) => (
    <ListBlocks items={names} keyOf={keyOf} size={SIZE} itemHeight={20}>
      {drawBlock}
    </ListBlocks>
  );
  const { container, rerender } = await render(drawList(FIRST));
  const findItems = () =>
    new Map([...container.querySelectorAll('p')].map((item) => [item.textContent, item]));
  const before = findItems();
  expect(drawnBlocks).toBe(3);

  await rerender(drawList(next));
  const after = findItems();
  expect([...after.keys()]).toEqual(next);
  const replaced = FIRST.filter((name) => after.has(name) && after.get(name) !== before.get(name));
  expect(replaced).toEqual(isMoved ? [isMoved] : []);
  expect(drawnBlocks, 'the others needn’t be drawn again').toBeLessThanOrEqual(3 + 2);
});

test('what somebody reads stays in its place when an item of the same block goes', async () => {
  const drawList = (names: string[]) => (
    <div style={{ display: 'flex', flexDirection: 'column-reverse', height: 100, overflow: 'auto' }}>
      <div>
        <ListBlocks items={names} keyOf={keyOf} size={20} itemHeight={20}>
          {(block) => block.map((name) => <p key={name}>{name}</p>)}
        </ListBlocks>
      </div>
    </div>
  );
  const { container, rerender, getByText } = await render(drawList(FIRST));
  const scroller = container.firstElementChild as Element;
  const twoFrames = () =>
    new Promise((resolve) => requestAnimationFrame(() => requestAnimationFrame(resolve)));
  const findPlace = () => Math.round(getByText('e').element().getBoundingClientRect().top);
  scroller.scrollTop = -130;
  await twoFrames();
  const before = findPlace();
  await rerender(drawList([...'abcdefghj']));
  await twoFrames();
  expect(findPlace()).toBe(before);
});
