/*
 * Checks in a browser how tooltips open and close: by themselves after a tap on a cut text, and by
 * an action of the user where the time shown is long.
 */
import { expect, test } from 'vitest';
import { userEvent } from 'vitest/browser';
import { render } from 'vitest-browser-react';
import { ThemeProviders } from '../theme/ThemeProviders';
import { EllipsisText } from './EllipsisText';
import { Tooltip } from './Tooltip';

test('a tap on a text that is cut shows all of it for a moment', async () => {
  const text = 'Assistant to the regional manager';
  const screen = await render(
    <ThemeProviders>
      <div style={{ width: 100 }}>
        <EllipsisText text="Cook" />
        <EllipsisText text={text} />
      </div>
    </ThemeProviders>,
  );
  // A text that fits hands over no content, so this tap brings up no bubble.
  await screen.getByText('Cook').click();
  // The mouse opens the bubble before it clicks, and the text is there twice.
  await screen.getByText(text).first().click();
  await expect.element(screen.getByRole('tooltip')).toHaveTextContent(text);
  // The description comes from `aria-describedby`, which the target has only while the bubble is
  // open.
  await expect.element(screen.getByText(text).first()).toHaveAccessibleDescription(text);
  // The bubble closes 1000 ms after the tap by default; the longer limit leaves time for that.
  await expect.element(screen.getByRole('tooltip'), { timeout: 2000 }).not.toBeInTheDocument();
});

// With 15 seconds on the timer, it can't be what closes the bubble during the test.
test.each([
  { end: 'a tap beside it', close: () => userEvent.click(document.body) },
  { end: 'Escape', close: () => userEvent.keyboard('{Escape}') },
])('a long explanation goes with $end', async ({ close }) => {
  const screen = await render(
    <ThemeProviders>
      <Tooltip
        content="You hear of new shifts."
        shownMs={15_000}
        target={<button type="button">Why?</button>}
      />
    </ThemeProviders>,
  );
  // Enter on a focused button fires a click, so this opens the bubble without a pointer.
  await userEvent.keyboard('{Tab}{Enter}');
  await expect.element(screen.getByRole('tooltip')).toBeVisible();
  await close();
  await expect.element(screen.getByRole('tooltip')).not.toBeInTheDocument();
});
