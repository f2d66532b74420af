/*
 * Draws how quickly the week's timesheets were approved. Unlike a report with a single record,
 * this answer has one record for each location; they are added up into one set of counts for the
 * chart.
 */
import styled from '@emotion/styled';
import { useBusiness } from '../../../core/session/useBusiness';
import { useTexts } from '../../../i18n/useTexts';
import { reportCalls } from '../api/reportCalls';
import { ApprovalRateChart } from '../charts/ApprovalRateChart';
import { NoData } from '../charts/NoData';
import { DashboardWidget } from '../frame/DashboardWidget';
import { useWidgetReport } from '../frame/useWidgetReport';
import type { ReportAnswer } from '../frame/widgetPayload';
import { fullWidgetSettings } from '../frame/widgetSettings';
import { withWidgetLoading } from '../frame/withWidgetLoading';
import { DashboardWidgetId } from '../shared/DashboardWidgetId';
import { type ApprovalRecord, addUpApprovals } from './approvals';

export interface ApprovalRateProps {
  viewButtonClicked?: () => void;
}

/** How many of the week's timesheets were approved within three days. */
export const DashboardTimesheetApprovalRate = withWidgetLoading(
  ({ viewButtonClicked }: ApprovalRateProps) => {
    const { t } = useTexts('dashboard');
    const { startOfWeek } = useBusiness();
    const report = useWidgetReport<ReportAnswer<object, ApprovalRecord>>({
      cacheKey: 'timesheet-approval-rate',
      call: reportCalls.DashboardTimesheetApprovalRate(startOfWeek.toISOString()),
    });
    const { payload } = report;
    // An empty list gives counts of 0, not undefined. That is why the payload is checked below as
    // well: otherwise a chart of zeros would show before anything has loaded. NoData appears when
    // there are records but each lacks a figure. Totals of 10 and null give 10, if the first has
    // its hourly counts.
    const counts = addUpApprovals(payload?.data.records ?? []);
    return (
      <DashboardWidget
        widgetId={DashboardWidgetId.TIMESHEET_APPROVAL_RATE}
        report={report}
        settings={fullWidgetSettings}
        name={t('ta:timesheet-approval-rate')}
        buttonLabel={t('view-timesheets')}
        viewButtonClicked={viewButtonClicked}
      >
        <Chart>{payload && (counts ? <ApprovalRateChart counts={counts} /> : <NoData />)}</Chart>
      </DashboardWidget>
    );
  },
);

/**
 * The least height holds the room open while there is neither a chart nor NoData.
 */
const Chart = styled.div(({ theme }) => ({
  display: 'flex',
  flexDirection: 'column',
  flex: 1,
  minWidth: theme.isConsole ? 385 : undefined,
  minHeight: 140,
}));
