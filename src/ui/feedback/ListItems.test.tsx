/*
 * Draws a list in which one record throws while it renders, and checks that its neighbours still
 * show and that its place recovers with whole data.
 */
import { expect, test } from 'vitest';
import { render } from 'vitest-browser-react';
import { ThemeProviders } from '../theme/ThemeProviders';
import { ListItems } from './ListItems';

/**
 * The cast lets a null name through to `toUpperCase`, which then throws.
 */
const drawList = (names: (string | null)[]) => (
  <ThemeProviders>
    <ListItems items={[null, ...names.map((name, id) => ({ id, name }))]} keyOf={({ id }) => String(id)}>
      {({ name }) => <p>{(name as string).toUpperCase()}</p>}
    </ListItems>
  </ThemeProviders>
);

test('a broken record spoils its own place only, and shows once it is whole', async () => {
  const screen = await render(drawList(['Ada', null, 'Luis']));
  await expect.element(screen.getByRole('alert')).toHaveTextContent('Not available');
  await expect.element(screen.getByText('ADA')).toBeVisible();
  await expect.element(screen.getByText('LUIS')).toBeVisible();

  // Ids come from the index, so the mended record keeps key "1": the same place has to recover.
  await screen.rerender(drawList(['Ada', 'Dana', 'Luis']));
  await expect.element(screen.getByText('DANA')).toBeVisible();
  await expect.element(screen.getByRole('alert')).not.toBeInTheDocument();
});
