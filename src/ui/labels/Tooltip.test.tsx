import { expect, test } from 'vitest';
import { render } from 'vitest-browser-react';
import { ThemeProviders } from '../theme/ThemeProviders';
import { EllipsisText } from './EllipsisText';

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
  await screen.getByText('Cook').click();
  // A mouse on its way there opens the bubble, too.
  await screen.getByText(text).first().click();
  await expect.element(screen.getByRole('tooltip')).toHaveTextContent(text);
  await expect.element(screen.getByText(text).first()).toHaveAccessibleDescription(text);
  await expect.element(screen.getByRole('tooltip'), { timeout: 2000 }).not.toBeInTheDocument();
});
