/*
 * Shows the total hours of a pay period and, where `figures` allows pay to show, the estimated
 * pay. Both go through the same formatters as the rows of the table, so totals and days read
 * alike.
 */
import styled from '@emotion/styled';
import { useTexts } from '../../../i18n/useTexts';
import { ClockIcon } from '../../../ui/icons/ClockIcon';
import { TimesheetCard, TimesheetCardColor } from '../cards/TimesheetCard';
import { TimesheetSpinner } from '../cards/TimesheetSpinner';
import type { TimesheetFigures } from '../cards/useTimesheetFigures';
import type { TimesheetSummary } from '../state/timesheetsSlice';

interface TimesheetSummaryCardProps {
  figures: TimesheetFigures;
  /** Absent while it loads. */
  summary?: TimesheetSummary;
}

/** What a pay period comes to. */
export function TimesheetSummaryCard({ figures, summary }: TimesheetSummaryCardProps) {
  const { t } = useTexts('timesheet');
  // Only an absent summary brings the spinner. For a period without timesheets, usePayPeriodScreen
  // hands over an empty object, which counts as loaded and goes to the formatters with undefined
  // totals.
  return (
    <TimesheetCard color={TimesheetCardColor.Secondary}>
      {summary ? (
        <Row>
          <span>
            <ClockIcon />{' '}
            {figures.formatWorkedTime({ hours: summary.totalHours, minutes: summary.totalMinutes })}
            {!figures.isHourMinutes && <Label> {t('summary-label-hours')}</Label>}
          </span>
          {figures.showsPay && (
            <span>
              {figures.formatPay(summary.estimatedPay)}
              <Label> {t('summary-label-estimated-pay')}</Label>
            </span>
          )}
        </Row>
      ) : (
        <TimesheetSpinner height="3rem" />
      )}
    </TimesheetCard>
  );
}

/**
 * The minimum height equals that of the spinner, so the card keeps its place when the totals
 * arrive. Where the width is short, the pay wraps below the hours.
 */
const Row = styled.div({
  display: 'flex',
  flexWrap: 'wrap',
  alignItems: 'center',
  justifyContent: 'space-evenly',
  gap: '0 16px',
  minHeight: '3rem',
  fontSize: '1.15rem',
  fontWeight: 500,
  '& svg': { verticalAlign: '-2px' },
});

const Label = styled.span({ color: '#7d7d7d', fontSize: '1rem', fontWeight: 400 });
