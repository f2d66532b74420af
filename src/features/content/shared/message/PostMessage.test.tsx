/*
 * Renders messages in a real browser, because whether a text is cut depends on its measured
 * height. The tests take the two ways to the rest of a long text: the button and the focus.
 */
import { expect, test, vi } from 'vitest';
import { render } from 'vitest-browser-react';
import { ThemeProviders } from '../../../../ui/theme/ThemeProviders';
import { PostMessage } from './PostMessage';

const write = (...lines: string[]) => lines.map((line) => `<p>${line}</p>\n`).join('');

test('five lines show whole, and of six the last one on request', async () => {
  const onReadMore = vi.fn();
  const screen = await render(
    <ThemeProviders>
      <section aria-label="five">
        <PostMessage text={write('1', '2', '3', '4', '5')} onReadMore={onReadMore} />
      </section>
      <section aria-label="six">
        <PostMessage text={write('1', '2', '3', '4', '5', 'the last')} onReadMore={onReadMore} />
      </section>
    </ThemeProviders>,
  );
  // One locator for both sections: `element()` throws if it matches twice, so a button under the
  // five lines would fail the test as well.
  const readMore = screen.getByRole('button', { name: 'Read more' });
  await expect.element(readMore).toBeVisible();
  expect(screen.getByRole('region', { name: 'six' }).element()).toContainElement(readMore.element());
  const height = () => screen.getByRole('region', { name: 'six' }).element().clientHeight;
  // Taken before the click, as the function measures anew at each call.
  const heightBefore = height();
  await readMore.click();
  expect(onReadMore).toHaveBeenCalledOnce();
  await expect.element(readMore).not.toBeInTheDocument();
  expect(height()).toBeGreaterThan(heightBefore);
});

test('a link below the lines that show comes into sight with the focus', async () => {
  const text = write('1', '2', '3', '4', '5', '<a href="https://bread.example">the last</a>');
  const screen = await render(
    <ThemeProviders>
      <PostMessage text={text} />
    </ThemeProviders>,
  );
  const readMore = screen.getByRole('button', { name: 'Read more' });
  // The text has to be measured as cut before the link takes the focus: until then, focus expands
  // nothing and the test would fail.
  await expect.element(readMore).toBeVisible();
  await expect.element(screen.getByRole('link')).toBeInTheDocument();
  screen.getByRole('link').element().focus();
  await expect.element(readMore).not.toBeInTheDocument();
});
