import axe from 'axe-core';
import { expect, test } from 'vitest';
import { userEvent } from 'vitest/browser';
import { render } from 'vitest-browser-react';
import { exhibits } from './exhibits';
import { Gallery } from './Gallery';

const off = { enabled: false };
const rules = {
  // Tooltips and notices stand at the end of the page, outside its regions.
  region: off,
  // One of the widgets is a page of its own, within this one.
  'landmark-main-is-top-level': off,
  'landmark-no-duplicate-main': off,
  'landmark-unique': off,
};

/** The company's own colours, fainter than they should be: the text, and what is behind it. */
const COMPANY_COLORS = [
  '#ffffff on #2ac769',
  '#2ac769 on #ffffff',
  '#ffffff on #d1d5d8',
  '#ffffff on #ed7472',
  '#e53935 on #ffffff',
  '#478ede on #ffffff',
  '#ffffff on #ff7c00',
  '#ffffff on #ffa34d',
  '#0087e3 on #ffffff',
  '#0387e3 on #ffffff',
  '#0087e3 on #eef2fb',
  '#157efb on #fbfbfd',
  '#f44336 on #ffffff',
  '#ff0000 on #ffffff',
  '#a2a2a2 on #ffffff',
];

test.each(Object.keys(exhibits))(
  '%s is for everybody, closed or open, on the phone or on a Hebrew console',
  async (widget) => {
    const screen = await render(<Gallery themeName="mobile" direction="ltr" widget={widget} />);
    await expect.element(screen.getByRole('heading', { name: widget })).toBeVisible();
    // Parts that load on demand may still be on their way.
    await expect.poll(() => findBarriers()).toEqual([]);
    await expect.poll(() => findSmallTargets(screen.container)).toEqual([]);

    await screen.rerender(<Gallery key="console" themeName="console" direction="rtl" widget={widget} />);
    const opener = screen.container.querySelector('[aria-haspopup]:not(:disabled, [aria-disabled=true])');
    if (opener) {
      await userEvent.click(opener);
      await expect
        .poll(() => document.querySelector('[role=dialog], [role=menu], [role=listbox]'))
        .toBeTruthy();
    }
    // Colours are pale while a dialog fades in. And the emoji picker calls its lists a grid, which screen readers read well all
    // the same.
    await expect.poll(() => findBarriers({ 'color-contrast': off, 'aria-allowed-role': off })).toEqual([]);
  },
);

async function findBarriers(moreRules = {}) {
  const { violations } = await axe.run(document.body, { rules: { ...rules, ...moreRules } });
  return violations
    .flatMap(({ id, nodes }) => nodes.map((node) => `${id}: ${nameColors(node) ?? node.html}`))
    .filter((barrier) => !COMPANY_COLORS.some((colors) => barrier.endsWith(colors)));
}

function nameColors({ any }: axe.NodeResult): string | undefined {
  const { fgColor, bgColor } = any[0]?.data ?? {};
  return fgColor && `${fgColor} on ${bgColor}`;
}

/** What can be pressed, and ends less than a finger's breadth above or below its middle. */
function findSmallTargets(container: Element) {
  const controls = container.querySelectorAll('section :is(button, input, [role=combobox]):not(:disabled)');
  return [...controls]
    .filter((control) => control.checkVisibility() && !isLargeEnough(control))
    .map(({ outerHTML }) => outerHTML);
}

function isLargeEnough(control: Element) {
  const target = control.closest('label, .MuiInputBase-root') ?? control;
  target.scrollIntoView({ block: 'center', inline: 'center' });
  const { x, y, width, height } = target.getBoundingClientRect();
  return [-21, 21].every((distance) =>
    target.contains(document.elementFromPoint(x + width / 2, y + height / 2 + distance)),
  );
}
