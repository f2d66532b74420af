/*
 * Puts `useLatestFirst` into a small scrolling list in a real browser, and checks which items are
 * drawn and that the one being read keeps its place.
 */
import { useRef } from 'react';
import { expect, test } from 'vitest';
import { render } from 'vitest-browser-react';
import { EndOfList } from '../../../ui/layout/EndOfList';
import { useLatestFirst } from './useLatestFirst';

/**
 * More than the hook's step of 12: it begins at Item 28, so Item 0 isn't drawn at first.
 */
const items = Array.from({ length: 40 }, (_, index) => ({ id: `Item ${index}` }));

function Conversation() {
  const area = useRef<HTMLDivElement>(null);
  const list = useRef<HTMLDivElement>(null);
  const { shown, showEarlier } = useLatestFirst(items, area, list);
  return (
    // Some browsers don't keep the place by themselves.
    <div ref={area} style={{ position: 'relative', height: 300, overflow: 'auto', overflowAnchor: 'none' }}>
      {showEarlier && <EndOfList atStart onNear={showEarlier} />}
      <div ref={list}>
        {shown.map(({ id }) => (
          <p key={id} style={{ height: 100, margin: 0 }}>
            {id}
          </p>
        ))}
      </div>
    </div>
  );
}

test('a long conversation shows its end, and earlier items without moving what somebody reads', async () => {
  const { getByText, container } = await render(<Conversation />);
  const area = container.firstElementChild as HTMLElement;
  area.scrollTop = area.scrollHeight;
  expect(getByText('Item 0', { exact: true }).query()).toBeNull();

  // At the top, `EndOfList` comes near and calls `showEarlier`.
  area.scrollTop = 0;
  const read = area.querySelector('p') as HTMLElement;
  // If Item 28 is the first one drawn, this waits for Item 27.
  const earlier = Number(read.textContent.replace('Item ', '')) - 1;
  await expect.element(getByText(`Item ${earlier}`, { exact: true })).toBeInTheDocument();
  // Twelve more items of 100 pixels would push it down by 1200 if the hook didn't add as much to
  // `scrollTop`.
  expect(read.getBoundingClientRect().top).toBe(area.getBoundingClientRect().top);
});
