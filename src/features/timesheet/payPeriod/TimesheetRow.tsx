import styled from '@emotion/styled';
import TableCell from '@mui/material/TableCell';
import TableRow from '@mui/material/TableRow';
import { dateOfDay } from '../../../core/dates/dateOfDay';
import { useTexts } from '../../../i18n/useTexts';
import { PlainButton } from '../../../ui/buttons/PlainButton';
import { ChevronRightIcon } from '../../../ui/icons/ChevronIcons';
import { NextDayMark } from '../../../ui/time/NextDayMark';
import { TimesheetStatus } from '../cards/TimesheetStatus';
import type { TimesheetFigures } from '../cards/useTimesheetFigures';
import type { PayPeriod } from '../state/payPeriodsReducer';
import type { Timesheet } from '../state/timesheetsReducer';
import { findPeriodHours } from './findPeriodHours';

interface TimesheetRowProps {
  figures: TimesheetFigures;
  period: PayPeriod;
  timesheet: Timesheet;
  openDay: (timesheet: Timesheet) => void;
}

export function TimesheetRow({ figures, period, timesheet, openDay }: TimesheetRowProps) {
  const { t } = useTexts('timesheet');
  const { cutAt, ...worked } = findPeriodHours(timesheet, period);
  const day = dateOfDay(timesheet.year, timesheet.dayOfTheYear).format('llll');
  return (
    <TappableRow hover onClick={() => openDay(timesheet)}>
      <TableCell>{day}</TableCell>
      <TableCell data-column={t('table-header-hours')}>
        <Hours>
          {cutAt === 'start' && <NextDayMark />}
          {figures.formatWorkedTime(worked)}
          {cutAt === 'end' && <NextDayMark />}
        </Hours>
      </TableCell>
      {figures.showsPay && (
        <TableCell data-column={t('table-header-estimated-pay')}>
          {figures.formatPay(timesheet.estimatedPay)}
        </TableCell>
      )}
      <TableCell>
        <TimesheetStatus status={timesheet.status} />
      </TableCell>
      <TableCell>
        {/* For keyboards and screen readers; its click reaches the row. */}
        <OpenButton aria-label={day}>
          <ChevronRightIcon size={18} />
        </OpenButton>
      </TableCell>
    </TappableRow>
  );
}

const TappableRow = styled(TableRow)({ height: 48, cursor: 'pointer' });

const Hours = styled.span({ display: 'inline-flex', alignItems: 'center', gap: 4 });

const OpenButton = styled(PlainButton)({ display: 'inline-flex', padding: 4 });
