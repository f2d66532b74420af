/*
 * Draws the hours of each day as grouped bars, with the week's variance above them or in the
 * corner. A single report is read in two ways: its weekly rows give the variance, its daily rows
 * the bars. The list of columns decides which bars there are, and also their labels and colors, so
 * the values of each day have to follow its order. Until there is a payload, the card has no
 * content.
 */
import styled from '@emotion/styled';
import { useIsConsole } from '../../../core/session/AppContext';
import { useBusiness } from '../../../core/session/useBusiness';
import { useTexts } from '../../../i18n/useTexts';
import { reportCalls } from '../api/reportCalls';
import { GroupedBarChart } from '../charts/GroupedBarChart';
import { DashboardWidget } from '../frame/DashboardWidget';
import { useChartTimes } from '../frame/useChartTimes';
import { useWidgetReport } from '../frame/useWidgetReport';
import type { ReportAnswer } from '../frame/widgetPayload';
import { fullWidgetSettings } from '../frame/widgetSettings';
import { withWidgetLoading } from '../frame/withWidgetLoading';
import { DashboardWidgetId } from '../shared/DashboardWidgetId';
import { addUpHoursByDay } from './hoursByDay';
import { summarizeHours } from './hoursSummary';
import { findHoursColumns, type KpiReport } from './kpiReport';
import { TrendArrow } from './TrendArrow';
import { useBudgetTexts } from './useBudgetTexts';

/**
 * hasTAFeature decides on more than the projected bars: the title of the card and, on the console,
 * the note under the variance depend on it too.
 */
export interface PayrollProjectionProps {
  viewButtonClicked?: () => void;
  /** The enterprise has the time clock, so hours can be projected. */
  hasTAFeature?: boolean;
  /** What the enterprise calls its budget. */
  guidanceLabel?: string;
}

/** The hours of each day of the week: budgeted, scheduled and projected. */
export const DashboardPayrollProjection = withWidgetLoading(
  ({ viewButtonClicked, hasTAFeature, guidanceLabel = 'budget' }: PayrollProjectionProps) => {
    const { t } = useTexts('dashboard');
    const sayBudget = useBudgetTexts(guidanceLabel);
    const isConsole = useIsConsole();
    const startOfWeek = useBusiness().startOfWeek.toISOString();
    // While the server is still counting, cachePlaceholder lets the hook show the figures but
    // keeps them out of widgetCache; finished ones are written there.
    const report = useWidgetReport<ReportAnswer<KpiReport>>({
      cacheKey: 'forecast-kpi-payroll',
      call: reportCalls.DashboardPayrollProjection(startOfWeek),
      cachePlaceholder: true,
    });
    const { payload } = report;
    // This runs without a payload as well, because React needs the same hooks in the same order at
    // each drawing.
    const times = useChartTimes(payload);
    const record = payload?.data.record ?? {};
    // Hours left in the budget: 5 is drawn green as under it, -5 red as over it, and 0 green
    // without an arrow. Undefined leaves out the whole line.
    const { variance } = summarizeHours(record);
    // These places are looked up for the daily rows. summarizeHours finds its own for the weekly
    // rows, so neither set should be used for the other.
    const places = findHoursColumns(record, 'reportData');
    // A place of -1 means that there is no such column, and without the time clock the projected
    // hours get it as well. The filter comes before the places are handed to addUpHoursByDay: 5,
    // -1 and 7 become 5 and 7, and each day then has two values for two labels.
    const columns = [
      { place: places.budgetedHrsIndex, label: sayBudget('hours'), color: '#fdd19d' },
      { place: places.publishedHrsIndex, label: t('scheduled-hrs'), color: '#faab4d' },
      { place: hasTAFeature ? places.clockedHrsIndex : -1, label: t('projected-hrs'), color: '#f98700' },
      // A column that the report lacks is left out: bars of no height would say that somebody has counted.
    ].filter(({ place }) => place >= 0);
    return (
      <DashboardWidget
        widgetId={DashboardWidgetId.PAYROLL_PROJECTION}
        report={report}
        settings={fullWidgetSettings}
        name={hasTAFeature ? t('payroll-projection') : sayBudget('byDay')}
        buttonLabel={t('view-schedules')}
        viewButtonClicked={viewButtonClicked}
      >
        {payload && (
          <Chart>
            {variance !== undefined && (
              <Variance isOver={variance < 0}>
                {/* Hours that are just on budget are neither over nor under it. */}
                {variance !== 0 && <TrendArrow isOver={variance < 0} />}{' '}
                {sayBudget(variance > 0 ? 'hoursUnder' : 'hoursOver', Math.abs(variance))}
                {isConsole && hasTAFeature && <small>{t('projected-for-remainder-of-this-week')}</small>}
              </Variance>
            )}
            <GroupedBarChart
              {...times}
              columns={columns}
              groups={addUpHoursByDay(
                record,
                columns.map(({ place }) => place),
                payload.startOfWeek,
              )}
              barPadding={0.3}
              spaceBetweenColumns={1}
            />
          </Chart>
        )}
      </DashboardWidget>
    );
  },
);

/**
 * On the console, the variance is positioned absolutely and takes no room in this column. On the
 * phone, it shares the height with the bars.
 */
const Chart = styled.div(({ theme }) => ({
  display: 'flex',
  flexDirection: 'column',
  flex: 1,
  minWidth: theme.isConsole ? 598 : undefined,
  minHeight: theme.isConsole ? 300 : 250,
}));

/** On the console, the variance stands in the corner of the card. */
const Variance = styled.div<{ isOver: boolean }>(({ theme, isOver }) => ({
  color: isOver ? theme.widgetArrow.red : theme.widgetArrow.green,
  fontSize: '0.875rem',
  fontWeight: 500,
  ...(theme.isConsole && { position: 'absolute', top: 12, insetInlineEnd: 16, textAlign: 'end' }),
  '& small': { display: 'block', color: theme.colors.widgetsSubtitle, fontWeight: 400 },
}));
