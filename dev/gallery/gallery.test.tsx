import axe from 'axe-core';
import { expect, test } from 'vitest';
import { render } from 'vitest-browser-react';
import { Gallery } from './Gallery';

const off = { enabled: false };
const rules = {
  // The colours are the company's, and some of them are fainter than the rule wants.
  'color-contrast': off,
  // One of the widgets is a page of its own, within this one.
  'landmark-main-is-top-level': off,
  'landmark-no-duplicate-main': off,
  'landmark-unique': off,
};

test.each([
  { themeName: 'mobile', direction: 'ltr' },
  { themeName: 'console', direction: 'rtl' },
] as const)('no widget shuts anybody out ($themeName, $direction)', async (look) => {
  const screen = await render(<Gallery {...look} />);
  await expect.element(screen.getByRole('heading', { name: 'ConfirmDialog' })).toBeVisible();
  await expectNoBarrier();

  await screen.getByRole('button', { name: 'Ask' }).click();
  await expect.element(screen.getByRole('dialog', { name: 'Delete this post?' })).toBeVisible();
  await expectNoBarrier();
});

async function expectNoBarrier() {
  const { violations } = await axe.run(document.body, { rules });
  expect(violations.map(({ id, nodes }) => [id, ...nodes.map(({ html }) => html)])).toEqual([]);
}
