import styled from '@emotion/styled';
import Table from '@mui/material/Table';
import TableBody from '@mui/material/TableBody';
import TableCell from '@mui/material/TableCell';
import TableHead from '@mui/material/TableHead';
import TableRow from '@mui/material/TableRow';
import { useTexts } from '../../../i18n/useTexts';
import { ListItems } from '../../../ui/feedback/ListItems';
import { buildDayKey } from '../../timekeeping/shared/buildDayKey';
import { TimesheetSpinner } from '../cards/TimesheetSpinner';
import type { TimesheetFigures } from '../cards/useTimesheetFigures';
import type { PayPeriod } from '../state/payPeriodsReducer';
import type { Timesheet } from '../state/timesheetsReducer';
import { InboxIcon } from './InboxIcon';
import { TimesheetRow } from './TimesheetRow';

interface TimesheetTableProps {
  figures: TimesheetFigures;
  period: PayPeriod;
  /** Absent while they load. */
  timesheets?: Timesheet[];
  openDay: (timesheet: Timesheet) => void;
}

/** A row for each day of a pay period. */
export function TimesheetTable({ figures, period, timesheets, openDay }: TimesheetTableProps) {
  const { t } = useTexts('timesheet');
  return (
    <Frame>
      <CenteredTable>
        <TableHead>
          <TableRow>
            <TableCell>{t('table-header-day')}</TableCell>
            <TableCell>{t('table-header-hours')}</TableCell>
            {figures.showsPay && <TableCell>{t('table-header-estimated-pay')}</TableCell>}
            <TableCell>{t('table-header-status')}</TableCell>
            <TableCell />
          </TableRow>
        </TableHead>
        <TableBody>
          <ListItems
            items={timesheets ?? []}
            keyOf={({ year, dayOfTheYear }) => buildDayKey(year, dayOfTheYear)}
            columns={5}
          >
            {(timesheet) => <TimesheetRow {...{ figures, period, timesheet, openDay }} />}
          </ListItems>
        </TableBody>
      </CenteredTable>
      {!timesheets && <TimesheetSpinner height="20rem" />}
      {timesheets?.length === 0 && (
        <Empty>
          <InboxIcon />
          {t('no-clock-entries')}
        </Empty>
      )}
    </Frame>
  );
}

const Frame = styled.div({ containerType: 'inline-size' });

const CenteredTable = styled(Table)({
  '& .MuiTableCell-root': { padding: '10px 4px', textAlign: 'center', fontSize: '1rem' },
  '& .MuiTableCell-head': { color: '#7d7d7d', fontWeight: 400 },
  // The day stays in one line, also where its date has several words.
  '& .MuiTableCell-body:first-of-type': { whiteSpace: 'nowrap' },
  '& .MuiTableRow-root:last-of-type .MuiTableCell-body': { borderBottom: 0 },
  // With large letters, or on a very small phone, the cells of a day stand in lines and name their columns.
  '@container (max-width: 23em)': {
    '& .MuiTableHead-root': { display: 'none' },
    '& .MuiTableRow-root': {
      display: 'flex',
      flexWrap: 'wrap',
      alignItems: 'center',
      height: 'auto',
      padding: '6px 10px',
      borderTop: '1px solid #e0e3e8',
    },
    '& .MuiTableCell-root': { padding: '4px 8px', border: 0 },
    '& .MuiTableCell-root:last-of-type': { marginInlineStart: 'auto' },
    '& [data-column]::before': { content: 'attr(data-column) " "', color: '#6b6b6b' },
  },
});

const Empty = styled.div(({ theme }) => ({
  ...theme.flexCenter,
  flexDirection: 'column',
  gap: 8,
  height: '20rem',
  padding: 16,
  color: '#bdbdbd',
  textAlign: 'center',
}));
