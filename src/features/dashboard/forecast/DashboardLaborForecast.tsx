/*
 * Draws a week of forecast and ideal hours as pairs of bars. The report is asked for by the start
 * of the week, its content is parsed into one pair of numbers a day, and the chart gets these
 * together with the week's labels and the mark of today. The frame receives the whole report, so
 * it can show a notice or a skeleton instead. The chart itself is only made once there is a
 * payload, since the names of the days depend on it.
 */
import styled from '@emotion/styled';
import { moment } from '../../../core/dates/moment';
import { useBusiness } from '../../../core/session/useBusiness';
import { useTexts } from '../../../i18n/useTexts';
import { reportCalls } from '../api/reportCalls';
import { GroupedBarChart } from '../charts/GroupedBarChart';
import { DashboardWidget } from '../frame/DashboardWidget';
import { useChartTimes } from '../frame/useChartTimes';
import { useWidgetReport } from '../frame/useWidgetReport';
import type { ReportAnswer } from '../frame/widgetPayload';
import { plainWidgetSettings } from '../frame/widgetSettings';
import { withWidgetLoading } from '../frame/withWidgetLoading';
import { useBudgetTexts } from '../kpi/useBudgetTexts';
import { DashboardWidgetId } from '../shared/DashboardWidgetId';
import { readForecast } from './readForecast';

export interface LaborForecastProps {
  viewButtonClicked?: () => void;
  /** What the enterprise measures its hours by. */
  guidanceLabel?: string;
}

/** The hours that were forecast for each day of the week, beside the ideal ones. */
export const DashboardLaborForecast = withWidgetLoading(
  ({ viewButtonClicked, guidanceLabel = 'forecast' }: LaborForecastProps) => {
    const { t } = useTexts('dashboard');
    const sayBudget = useBudgetTexts(guidanceLabel);
    const { startOfWeek } = useBusiness();
    const report = useWidgetReport<ReportAnswer<{ content?: string | null }>>({
      cacheKey: 'labor-forecast',
      call: reportCalls.DashboardLaborForecast(startOfWeek.toISOString()),
    });
    const { payload } = report;
    const times = useChartTimes(payload);
    // Each entry is a pair, forecast first and ideal second, and `columns` below must keep that
    // order. The position in the list is the day counted from `firstDayOfWeek`: with 1 for Monday,
    // the seventh entry asks for day 1 + 6 = 7, which moment takes as the Sunday after.
    const days = readForecast(payload?.data.record?.content);
    return (
      <DashboardWidget
        widgetId={DashboardWidgetId.LABOR_FORECAST}
        report={report}
        settings={plainWidgetSettings}
        name={sayBudget('effectiveness')}
        buttonLabel={t('view-forecast')}
        viewButtonClicked={viewButtonClicked}
      >
        <Chart>
          {payload && (
            <GroupedBarChart
              {...times}
              columns={[
                { label: sayBudget('hours'), color: '#aeb7c7' },
                { label: t('ideal-hrs'), color: '#75c179' },
              ]}
              groups={days.map((values, day) => ({
                label: moment()
                  .day(payload.firstDayOfWeek + day)
                  .format('ddd'),
                values,
              }))}
            />
          )}
        </Chart>
      </DashboardWidget>
    );
  },
);

/**
 * The legend and the drawing surface are direct children of this column, so the surface can grow
 * into the height that the legend leaves.
 */
const Chart = styled.div(({ theme }) => ({
  display: 'flex',
  flexDirection: 'column',
  flex: 1,
  minWidth: theme.isConsole ? 598 : undefined,
  minHeight: theme.isConsole ? 300 : 510,
}));
