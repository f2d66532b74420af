/*
 * Feeds the dashboard charts with computed sample figures and shows a notice whose reload does
 * nothing. The figures come from simple formulas on the index, so the expected shape of each chart
 * is known in advance.
 */
import { ApprovalRateChart } from '../../../src/features/dashboard/charts/ApprovalRateChart';
import { GroupedBarChart } from '../../../src/features/dashboard/charts/GroupedBarChart';
import { WidgetNotice } from '../../../src/features/dashboard/frame/WidgetNotice';

const DAYS = ['Sun', 'Mon', 'Tue', 'Wed', 'Thu', 'Fri', 'Sat'];

export const exhibits = {
  // The two values follow the order of the columns. Sunday gives 800 and 1100, Tuesday 980 for
  // both, and Saturday 1340 and 740, so the bars cross over midweek.
  GroupedBarChart: () => (
    <GroupedBarChart
      columns={[
        { label: 'Forecast', color: '#aeb7c7' },
        { label: 'Ideal hours', color: '#75c179' },
      ]}
      groups={DAYS.map((label, day) => ({ label, values: [800 + 90 * day, 1100 - 60 * day] }))}
      selectedColumn={0}
      upperLabel="As of 10:30 AM, Jan 3"
      bottomLabel="Jan 3 - Jan 9"
    />
  ),
  // Holds 72 running totals that grow by 2 an hour. Hour 30 reaches 60, and the cap keeps the rest
  // there, so the total never exceeds totalTimesheets.
  ApprovalRateChart: () => (
    <ApprovalRateChart
      counts={{
        totalTimesheets: 60,
        hourlyTotals: Array.from({ length: 72 }, (_, hour) => Math.min(60, 2 * hour)),
      }}
    />
  ),
  WidgetNotice: () => (
    <WidgetNotice reload={() => undefined}>We couldn't complete your request.</WidgetNotice>
  ),
};
