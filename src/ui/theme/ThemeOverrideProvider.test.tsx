/*
 * Checks in a real browser that the page rules come and go with `ThemeOverrideProvider` and follow
 * its `fullSize`.
 */
import { expect, test } from 'vitest';
import { render } from 'vitest-browser-react';
import { ThemeOverrideProvider } from './ThemeOverrideProvider';
import { ThemeProviders } from './ThemeProviders';

test('one rem is 14 px, and the app as high as it is told, only while the overrides are shown', async () => {
  const app = document.body.appendChild(document.createElement('div'));
  // The page rules give a height to `#app` and `#root` only, so the container needs this id.
  app.id = 'app';
  const rootFontSize = () => getComputedStyle(document.documentElement).fontSize;
  const draw = (fullSize: boolean) => (
    <ThemeProviders>
      <ThemeOverrideProvider fullSize={fullSize}>Clock in</ThemeOverrideProvider>
    </ThemeProviders>
  );

  const screen = await render(draw(true), { container: app });
  expect(rootFontSize()).toBe('14px');
  expect(app.offsetHeight).toBe(window.innerHeight);
  await screen.rerender(draw(false));
  // One line of text is 14 px × 1.5 = 21 px high, well under 50.
  expect(app.offsetHeight).toBeLessThan(50);
  await screen.unmount();
  expect(rootFontSize()).toBe('16px');
});
