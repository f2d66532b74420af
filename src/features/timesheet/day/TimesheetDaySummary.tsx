/*
 * Shows the totals of a day in one card, with the planned shift times below them. The numbers come
 * from the day record, while the figures hook decides how they are written and whether pay is
 * shown at all. The card keeps its frame while it waits, and only its content changes.
 */
import styled from '@emotion/styled';
import { formatMinutesOfDay } from '../../../core/dates/formatMinutes';
import { useTexts } from '../../../i18n/useTexts';
import { ListItems } from '../../../ui/feedback/ListItems';
import type { Shift } from '../../timekeeping/shared/clockRecords';
import type { TimesheetDayMeta } from '../api/dayRecords';
import { TimesheetCard, TimesheetCardColor } from '../cards/TimesheetCard';
import { TimesheetSpinner } from '../cards/TimesheetSpinner';
import { useTimesheetFigures } from '../cards/useTimesheetFigures';

interface TimesheetDaySummaryProps {
  loading: boolean;
  day: TimesheetDayMeta;
  /**
   * Start and end are minutes of the day, so 540 stands for nine in the morning.
   */
  shifts: Shift[];
}

/** The scheduled hours of a day, the hours that count, and the estimated pay. */
export function TimesheetDaySummary({ loading, day, shifts }: TimesheetDaySummaryProps) {
  const { t } = useTexts('timesheet');
  // The hook is told whether the day is there, and it reports its own loading as well. The card
  // waits for both, so that no figure appears in one format and then changes to another.
  const figures = useTimesheetFigures(!loading);
  const { formatWorkedTime, formatPay, showsPay } = figures;
  // Without `showsPay` the pay is left out entirely, label included, instead of standing there
  // empty.
  return (
    <TimesheetCard color={TimesheetCardColor.Secondary}>
      {loading || figures.isLoading ? (
        <TimesheetSpinner height="5rem" />
      ) : (
        <Content>
          <Figures>
            <Figure label={t('summary-label-scheduled-hours')}>
              {formatWorkedTime({ hours: day.hoursScheduled, minutes: day.minsScheduled })}
            </Figure>
            <Figure label={t('table-header-hours')}>
              {formatWorkedTime({ hours: day.hoursWorked, minutes: day.minsWorked })}
            </Figure>
            {showsPay && (
              <Figure label={t('summary-label-estimated-pay')}>{formatPay(day.estimatedPay)}</Figure>
            )}
          </Figures>
          <ListItems items={shifts} keyOf={({ shiftId }) => shiftId}>
            {({ startMin, endMin }) => (
              <div>
                {t('global:scheduled')} {formatMinutesOfDay(startMin)}
                {'\u00a0-\u00a0'}
                {formatMinutesOfDay(endMin)}
              </div>
            )}
          </ListItems>
        </Content>
      )}
    </TimesheetCard>
  );
}

/**
 * Takes finished text, so the caller formats the value first. The no-break space keeps a value on
 * the same line as the start of its label.
 */
const Figure = ({ label, children }: { label: string; children: string }) => (
  <Value>
    {children}
    <Label>
      {'\u00a0'}
      {label}
    </Label>
  </Value>
);

const Content = styled.div({ display: 'grid', gap: 8, padding: 12, textAlign: 'center' });

/**
 * On a narrow screen the figures wrap, with 4px between rows and 16px between neighbours.
 */
const Figures = styled.div({
  display: 'flex',
  flexWrap: 'wrap',
  justifyContent: 'space-evenly',
  gap: '4px 16px',
});

const Value = styled.span({ fontSize: '1.15rem', fontWeight: 500 });

/**
 * Sets size and weight back, as the label sits inside the larger and bolder `Value`.
 */
const Label = styled.span({ color: '#6b6b6b', fontSize: '1rem', fontWeight: 400 });
