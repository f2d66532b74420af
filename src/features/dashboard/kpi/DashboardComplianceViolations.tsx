/*
 * Draws the card about broken schedule rules: the hours and, unless only those are wanted, how
 * many violations there are and at how many locations. The report is loaded for the seven days of
 * the business week, its record is turned into three numbers, and the frame gets both the figures
 * and the state of the load. The wrapper around the component supplies the loading context that
 * the report hook reads and writes.
 */
import styled from '@emotion/styled';
import { moment } from '../../../core/dates/moment';
import { useBusiness } from '../../../core/session/useBusiness';
import { formatLimitPrecision } from '../../../i18n/numberFormats';
import { useTexts } from '../../../i18n/useTexts';
import { reportCalls } from '../api/reportCalls';
import { DashboardWidget } from '../frame/DashboardWidget';
import { useWidgetReport } from '../frame/useWidgetReport';
import type { ReportAnswer } from '../frame/widgetPayload';
import { fullWidgetSettings } from '../frame/widgetSettings';
import { withWidgetLoading } from '../frame/withWidgetLoading';
import { DashboardWidgetId } from '../shared/DashboardWidgetId';
import type { KpiReport } from './kpiReport';
import { useUpperfieldLabel } from './useUpperfieldLabel';
import { readViolations } from './violations';

export interface ComplianceViolationsProps {
  viewButtonClicked?: () => void;
  /** Leaves out how many violations there are, and at how many locations. */
  onlyHours?: boolean;
  name?: string;
}

/** How often the rules of the week's schedule were broken. */
export const DashboardComplianceViolations = withWidgetLoading(
  ({ viewButtonClicked, onlyHours, name }: ComplianceViolationsProps) => {
    const { t } = useTexts('dashboard');
    const labelLocations = useUpperfieldLabel();
    const { startOfWeek } = useBusiness();
    // moment() copies the date before add() changes it in place: the hook compares this same
    // startOfWeek with that of stored payloads. A week that starts on March 8 is asked for up to
    // March 15.
    const report = useWidgetReport<ReportAnswer<KpiReport>>({
      cacheKey: 'compliance-violations',
      call: reportCalls.DashboardComplianceViolations(
        startOfWeek.toISOString(),
        moment(startOfWeek).add(7, 'days').toISOString(),
      ),
    });
    // Without a payload, or with a null record, an empty report is read, so the card has its
    // figures in place from the first drawing.
    const { hours, violations, locations } = readViolations(report.payload?.data.record ?? {});
    return (
      <DashboardWidget
        widgetId={DashboardWidgetId.COMPLIANCE_VIOLATIONS}
        report={report}
        settings={fullWidgetSettings}
        name={name ?? t('compliance-violation')}
        buttonLabel={t('view-violations')}
        viewButtonClicked={viewButtonClicked}
      >
        <Figures isAlone={onlyHours}>
          <Figure
            value={hours}
            label={t(onlyHours ? 'schedule:total-violation-hrs' : 'schedule:total-hours', { count: hours })}
          />
          {!onlyHours && (
            <>
              <Figure value={violations} label={t('global:violation', { count: violations ?? 0 })} />
              <Figure value={locations} label={labelLocations(locations ?? 0)} />
            </>
          )}
        </Figures>
      </DashboardWidget>
    );
  },
);

/**
 * An undefined value is handed on as it is, not turned into 0. Only the labels take 0 in its
 * place, because they need a number to choose their wording.
 */
function Figure({ value, label }: { value?: number; label: string }) {
  return (
    <div>
      <b>{formatLimitPrecision(value)}</b>
      <span>{label}</span>
    </div>
  );
}

/**
 * The least width on the console follows the number of figures: 200 for one, 417 for three. The
 * phone sets none, and figures that don't fit wrap.
 */
const Figures = styled.div<{ isAlone?: boolean }>(({ theme, isAlone }) => ({
  flex: 1,
  display: 'flex',
  flexWrap: 'wrap',
  alignContent: 'center',
  alignItems: 'baseline',
  justifyContent: isAlone ? 'center' : 'space-around',
  gap: 8,
  minHeight: 72,
  minWidth: theme.isConsole ? (isAlone ? 200 : 417) : undefined,
  color: theme.colors.widgetsSubtitle,
  fontSize: '0.75rem',
  textAlign: 'center',
  '& b': { display: 'block', color: theme.colors.title, fontSize: '1.5rem', fontWeight: 500 },
}));
