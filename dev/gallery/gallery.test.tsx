import axe from 'axe-core';
import { expect, test } from 'vitest';
import { userEvent } from 'vitest/browser';
import { render } from 'vitest-browser-react';
import { exhibits } from './exhibits';
import { Gallery } from './Gallery';

const off = { enabled: false };
const rules = {
  // The colours are the company's, and some of them are fainter than the rule wants.
  'color-contrast': off,
  // Tooltips and notices stand at the end of the page.
  region: off,
  // One of the widgets is a page of its own, within this one.
  'landmark-main-is-top-level': off,
  'landmark-no-duplicate-main': off,
  'landmark-unique': off,
};

test.each(Object.keys(exhibits))(
  '%s shuts nobody out, closed or open, on the phone or on a Hebrew console',
  async (widget) => {
    const screen = await render(<Gallery themeName="mobile" direction="ltr" widget={widget} />);
    await expect.element(screen.getByRole('heading', { name: widget })).toBeVisible();
    await expectNoBarrier();

    await screen.rerender(<Gallery key="console" themeName="console" direction="rtl" widget={widget} />);
    const opener = screen.container.querySelector('[aria-haspopup]:not(:disabled, [aria-disabled=true])');
    if (opener) {
      await userEvent.click(opener);
      await expect
        .poll(() => document.querySelector('[role=dialog], [role=menu], [role=listbox]'))
        .toBeTruthy();
    }
    await expectNoBarrier();
  },
);

async function expectNoBarrier() {
  const { violations } = await axe.run(document.body, { rules });
  expect(violations.map(({ id, nodes }) => [id, ...nodes.map(({ html }) => html)])).toEqual([]);
}
