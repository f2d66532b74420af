import { useState } from 'react';
import { expect, test } from 'vitest';
import { renderInApp } from '../../../../dev/api/renderInApp';
import { ActionButton } from './ActionButton';

/** Questions that follow one another under the same finger. */
function Questions() {
  const [count, setCount] = useState(0);
  return (
    <ActionButton key={count} onClick={() => setCount(count + 1)}>
      {`Question ${count + 1}`}
    </ActionButton>
  );
}

test('the second half of a double tap does not answer the next question', async () => {
  const { screen } = await renderInApp(<Questions />);
  const button = screen.getByRole('button');
  await expect.element(button).toBeVisible();
  // Whoever reads a question takes longer than its button needs.
  await Promise.all(
    button
      .element()
      .getAnimations()
      .map(({ finished }) => finished),
  );
  const { x, y, width, height } = button.element().getBoundingClientRect();
  const tapThere = () =>
    (document.elementFromPoint(x + width / 2, y + height / 2) as HTMLElement | null)?.click();
  tapThere();
  // Lets the next question appear. No time passes for its button: both taps belong to the same frame.
  await Promise.resolve();
  expect(button.element().textContent).toBe('Question 2');
  tapThere();
  await Promise.resolve();
  expect(button.element().textContent).toBe('Question 2');
  await button.click();
  await expect.element(button).toHaveTextContent('Question 3');
});
