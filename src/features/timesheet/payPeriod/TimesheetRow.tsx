/*
 * Shows one day of a pay period as a table row that opens the day when tapped. The hours pass
 * through findPeriodHours first, since a shift over the period's edge counts only in part, and
 * `figures` then formats them. The data-column attributes carry the column names, which
 * TimesheetTable prints before the cells once its head is hidden.
 */
import styled from '@emotion/styled';
import { dateOfDay } from '../../../core/dates/dateOfDay';
import { useTexts } from '../../../i18n/useTexts';
import { PlainButton } from '../../../ui/buttons/PlainButton';
import { ChevronRightIcon } from '../../../ui/icons/ChevronIcons';
import { onHover } from '../../../ui/theme/onHover';
import { NextDayMark } from '../../../ui/time/NextDayMark';
import { TimesheetStatus } from '../cards/TimesheetStatus';
import type { TimesheetFigures } from '../cards/useTimesheetFigures';
import type { PayPeriod } from '../state/payPeriodsSlice';
import type { Timesheet } from '../state/timesheetsSlice';
import { findPeriodHours } from './findPeriodHours';

interface TimesheetRowProps {
  figures: TimesheetFigures;
  /**
   * Its bounds decide how much of the day counts, so the same timesheet can show other hours in
   * the neighbouring period.
   */
  period: PayPeriod;
  timesheet: Timesheet;
  openDay: (timesheet: Timesheet) => void;
}

export function TimesheetRow({ figures, period, timesheet, openDay }: TimesheetRowProps) {
  const { t } = useTexts('timesheet');
  // What remains beside cutAt is the time to format. Of 6 hours before midnight and 1.5 after, a
  // cut at the start leaves 1.5 with the mark in front, and a cut at the end leaves 6 with the
  // mark behind.
  const { cutAt, ...worked } = findPeriodHours(timesheet, period);
  const date = dateOfDay(timesheet.year, timesheet.dayOfTheYear);
  // Hours without their day would mislead. The list catches this, and says in the row that it is not available.
  if (!date.isValid()) throw new Error('A timesheet without its day');
  // Also names the button, whose icon alone would not tell a screen reader which day it opens.
  const day = date.format('llll');
  return (
    <TappableRow onClick={() => openDay(timesheet)}>
      <td>{day}</td>
      <td data-column={t('table-header-hours')}>
        <Hours>
          {cutAt === 'start' && <NextDayMark />}
          {figures.formatWorkedTime(worked)}
          {cutAt === 'end' && <NextDayMark />}
        </Hours>
      </td>
      {figures.showsPay && (
        <td data-column={t('table-header-estimated-pay')}>{figures.formatPay(timesheet.estimatedPay)}</td>
      )}
      <td>
        <TimesheetStatus status={timesheet.status} />
      </td>
      <td>
        {/* For keyboards and screen readers; its click reaches the row. */}
        <OpenButton aria-label={day}>
          <ChevronRightIcon size={18} />
        </OpenButton>
      </td>
    </TappableRow>
  );
}

/**
 * On a table row the height acts as a minimum, so larger text can still stretch it.
 */
const TappableRow = styled.tr({
  height: 48,
  cursor: 'pointer',
  ...onHover({ background: 'rgba(0, 0, 0, 0.04)' }),
});

const Hours = styled.span({ display: 'inline-flex', alignItems: 'center', gap: 4 });

const OpenButton = styled(PlainButton)({ display: 'inline-flex', padding: 4 });
