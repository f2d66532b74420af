import { useIsConsole } from '../../../core/session/AppContext';
import { useTexts } from '../../../i18n/useTexts';
import { BarGroups } from './BarGroups';
import { ChartLegend } from './ChartLegend';
import { ChartSurface } from './ChartSurface';
import { NoData } from './NoData';
import { useBarTip } from './useBarTip';

export interface GroupedBarChartProps {
  /** What the bars of each group stand for. */
  columns: { label: string; color: string }[];
  /** A group of bars each, with a number for every column. */
  groups: { label: string; values: number[] }[];
  /** The group of today, which gets a mark. From it on, bars are paler. */
  selectedColumn?: number;
  /** Stands above the mark. */
  upperLabel?: string;
  /** Stands below the chart. */
  bottomLabel?: string;
  /** The share of a group's room that stays empty. */
  barPadding?: number;
  /** Pixels between the bars of a group. */
  spaceBetweenColumns?: number;
}

/** Hours day by day. On the console, a box beside the pointer says how many a bar stands for. */
export function GroupedBarChart(chart: GroupedBarChartProps) {
  const { t } = useTexts('dashboard');
  const { tip, readBar } = useBarTip();
  const isConsole = useIsConsole();
  const { columns, groups, upperLabel, bottomLabel } = chart;
  if (columns.length === 0 || groups.length === 0) return <NoData />;
  return (
    <>
      <ChartLegend legend={columns} />
      <ChartSurface
        minHeight={180}
        description={
          <table>
            <caption>{[bottomLabel, upperLabel].filter(Boolean).join(', ')}</caption>
            <tbody>
              {groups.map(({ label, values }) => (
                <tr key={label}>
                  <th scope="row">{label}</th>
                  {columns.map((column, index) => (
                    <td key={column.label}>
                      {column.label} {t('hrs', { count: values[index] ?? 0 })}
                    </td>
                  ))}
                </tr>
              ))}
            </tbody>
          </table>
        }
      >
        {(size) => <BarGroups {...chart} size={size} readBar={isConsole ? readBar : undefined} />}
      </ChartSurface>
      {tip}
    </>
  );
}
