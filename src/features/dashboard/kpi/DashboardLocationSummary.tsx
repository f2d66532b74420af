/*
 * Draws the week's hours against the budget, and how many locations are over it or within it. One
 * report feeds all of this: its weekly rows are added up into a summary, from which the card takes
 * its title, hours and counts. The grid on the console has five columns, so there have to be five
 * children: an empty span keeps the third place when there are no projected hours. On the phone,
 * the styles at the end change the order of the same children.
 */
import styled from '@emotion/styled';
import type { ReactNode } from 'react';
import { formatAsOfDate } from '../../../core/dates/formatDates';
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
import { summarizeHours } from './hoursSummary';
import type { KpiReport } from './kpiReport';
import { TrendArrow } from './TrendArrow';
import { useBudgetTexts } from './useBudgetTexts';
import { useUpperfieldLabel } from './useUpperfieldLabel';

/**
 * The two flags about the time clock give three results. Without the feature there are no
 * projected hours; with the feature alone, their title stands over an open number; with both, the
 * number shows, and its date too if that is known.
 */
export interface LocationSummaryProps {
  viewButtonClicked?: () => void;
  /** The enterprise has the time clock, so hours can be projected. */
  hasTAFeature?: boolean;
  /** The enterprise also has reports about the time clock: without them, the projected hours stay open. */
  hasTAReports?: boolean;
  /** What the enterprise calls its budget. */
  guidanceLabel?: string;
}

/** The week's hours against the budget, over all locations. */
export const DashboardLocationSummary = withWidgetLoading(
  ({ viewButtonClicked, hasTAFeature, hasTAReports, guidanceLabel = 'budget' }: LocationSummaryProps) => {
    const { t } = useTexts('dashboard');
    const sayBudget = useBudgetTexts(guidanceLabel);
    const labelLocations = useUpperfieldLabel();
    const startOfWeek = useBusiness().startOfWeek.toISOString();
    // The week is not part of the cache key. The hook instead drops a stored payload whose
    // startOfWeek differs from the present one, so both have to come from the same business
    // calendar.
    const report = useWidgetReport<ReportAnswer<KpiReport>>({
      cacheKey: 'forecast-kpi',
      call: reportCalls.DashboardLocationSummary(startOfWeek),
    });
    // lastUpdatedTime is undefined before there is a payload and 0 when the answer carries no
    // time. Boolean() below hides the pill in both cases; a bare 0 before && would be drawn as
    // text.
    const { data, lastUpdatedTime } = report.payload ?? {};
    // A negative variance means over the budget: -0.5 shows the red arrow and 0.5 hours, as the
    // minus sign is dropped for the text. Zero and undefined both draw nothing.
    const { variance, ...hours } = summarizeHours(data?.record ?? {});
    // Before there are rows, the number of locations is 0. It becomes 1 here, so that the title is
    // worded for one location and not for none.
    const count = hours.locations || 1;
    return (
      <DashboardWidget
        widgetId={DashboardWidgetId.LOCATION_SUMMARY}
        report={report}
        settings={fullWidgetSettings}
        name={t('upperfield-label-summary', { count, labelForUpperfield: labelLocations(count) })}
        buttonLabel={t('view-schedules')}
        viewButtonClicked={viewButtonClicked}
      >
        <Figures>
          <Hours title={sayBudget('hours')} hours={hours.budgeted} />
          <Hours title={t('scheduled-hrs')} hours={hours.scheduled}>
            {variance ? (
              <small>
                <TrendArrow isOver={variance < 0} /> {t('hrs', { count: Math.abs(variance) })}
              </small>
            ) : null}
          </Hours>
          {hasTAFeature ? (
            <Hours title={t('projected-hrs')} hours={hasTAReports ? hours.projected : undefined}>
              {hasTAReports && Boolean(lastUpdatedTime) && (
                <Pill>{t('as-of-date', { date: formatAsOfDate(lastUpdatedTime) })}</Pill>
              )}
            </Hours>
          ) : (
            <span />
          )}
          {([false, true] as const).map((isOver) => {
            // A location whose variance adds up to exactly 0 counts as within. Both counts are
            // undefined when the report has no variance column: the number then stays open, and
            // just the label is worded for 0.
            const locations = isOver ? hours.over : hours.within;
            return (
              <Budget key={String(isOver)}>
                <b>
                  <TrendArrow isOver={isOver} /> {formatLimitPrecision(locations)}{' '}
                  {labelLocations(locations ?? 0)}
                </b>
                <span>{sayBudget(isOver ? 'over' : 'within')}</span>
              </Budget>
            );
          })}
        </Figures>
      </DashboardWidget>
    );
  },
);

/**
 * The title comes translated, and the unit is chosen here by the amount. Undefined hours are
 * passed on and not made 0, which is how projected hours without reports arrive.
 */
function Hours({ title, hours, children }: { title: string; hours?: number; children?: ReactNode }) {
  const { t } = useTexts('global');
  return (
    <div>
      {title}
      <b>
        {formatLimitPrecision(hours)} {t('hrs-label2', { count: hours })}
      </b>
      {children}
    </div>
  );
}

/** On the console, all figures stand in a row. On the phone, the two of the budget stand above the hours. */
const Figures = styled.div(({ theme }) => ({
  display: 'grid',
  gridTemplateColumns: theme.isConsole ? 'repeat(5, 1fr)' : 'repeat(6, 1fr)',
  flex: 1,
  alignItems: 'center',
  gap: '8px 0',
  minWidth: theme.isConsole ? 1035 : undefined,
  minHeight: theme.isConsole ? 90 : 127,
  color: theme.colors.widgetsSubtitle,
  fontSize: '0.75rem',
  textAlign: 'center',
  overflowWrap: 'anywhere',
  '& > *': theme.isConsole
    ? { '&:nth-of-type(3)': { borderInlineEnd: `1px solid ${theme.colors.divider}` } }
    : {
        gridColumn: 'span 2',
        alignSelf: 'stretch',
        padding: '8px 4px 0',
        borderTop: `1px solid ${theme.colors.divider}`,
      },
  // In large letters, each figure has a line to itself: numbers would break in two.
  '@container (max-width: 30ch)': { '&& > *': { gridColumn: 'span 6' } },
  '& b': { display: 'block', color: theme.colors.title, fontSize: '1.125rem', fontWeight: 500 },
  '& small': { fontSize: 'inherit' },
}));

/**
 * On the phone, order -1 moves both counts ahead of the hours, though they come last in the
 * markup. Each takes three of the six columns, so the two fill a line. The doubled && outweighs
 * the span of 2 and the top border that Figures gives its children.
 */
const Budget = styled.div(({ theme }) =>
  theme.isConsole ? {} : { order: -1, '&&': { gridColumn: 'span 3', border: 0 } },
);

const Pill = styled.span({
  display: 'inline-block',
  padding: '1px 6px',
  borderRadius: 8,
  background: '#eef2fb',
  fontSize: '0.625rem',
});
