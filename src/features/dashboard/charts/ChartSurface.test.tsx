/*
 * Draws both kinds of chart at twice the usual root font size and compares the measured box of
 * each text with that of the svg.
 */
import { expect, onTestFinished, test } from 'vitest';
import { renderInApp } from '../../../../dev/api/renderInApp';
import { ApprovalRateChart } from './ApprovalRateChart';
import { GroupedBarChart } from './GroupedBarChart';

const week = ['Sun', 'Mon', 'Tue', 'Wed', 'Thu', 'Fri', 'Sat'].map((label) => ({ label, values: [100] }));

test.each([
  {
    chart: 'bars',
    drawn: (
      <GroupedBarChart
        columns={[{ label: 'Budget', color: '#fdd19d' }]}
        groups={week}
        selectedColumn={5}
        upperLabel="As of 1:38 PM, Jan 1"
      />
    ),
  },
  {
    chart: 'curve',
    drawn: <ApprovalRateChart counts={{ totalTimesheets: 9, hourlyTotals: new Array(72).fill(9) }} />,
  },
])('large letters stay inside a chart of $chart', async ({ drawn }) => {
  document.documentElement.style.fontSize = '200%';
  // The style sits on the page itself, so it is removed even if the test fails.
  onTestFinished(() => document.documentElement.removeAttribute('style'));
  const { screen } = await renderInApp(<div style={{ display: 'grid', width: 374 }}>{drawn}</div>);
  const { container } = screen;
  // An svg without texts would pass the check below, so the test first waits until there are some.
  await expect.poll(() => container.querySelectorAll('svg text').length).toBeGreaterThan(5);

  const room = container.querySelector('svg')?.getBoundingClientRect() as DOMRect;
  const cut = [...container.querySelectorAll('svg text')].filter((text) => {
    const { left, right, top, bottom, height } = text.getBoundingClientRect();
    const isInside = left >= room.left && right <= room.right && top >= room.top && bottom <= room.bottom;
    // A text also fails if it is no more than 20 pixels high, which shows letters that haven't
    // grown with the root size. Empty texts are left out.
    return text.textContent && !(isInside && height > 20);
  });
  expect(cut.map(({ textContent }) => textContent)).toEqual([]);
});
