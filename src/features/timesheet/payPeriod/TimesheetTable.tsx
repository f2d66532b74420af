import styled from '@emotion/styled';
import { useTexts } from '../../../i18n/useTexts';
import { ListItems } from '../../../ui/feedback/ListItems';
import { buildDayKey } from '../../timekeeping/shared/buildDayKey';
import { TimesheetSpinner } from '../cards/TimesheetSpinner';
import type { TimesheetFigures } from '../cards/useTimesheetFigures';
import type { PayPeriod } from '../state/payPeriodsSlice';
import type { Timesheet } from '../state/timesheetsSlice';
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
      <Table>
        <thead>
          <tr>
            <th>{t('table-header-day')}</th>
            <th>{t('table-header-hours')}</th>
            {figures.showsPay && <th>{t('table-header-estimated-pay')}</th>}
            <th>{t('table-header-status')}</th>
            <th aria-hidden />
          </tr>
        </thead>
        <tbody>
          <ListItems
            items={timesheets ?? []}
            keyOf={({ year, dayOfTheYear }) => buildDayKey(year, dayOfTheYear)}
            columns={5}
          >
            {(timesheet) => <TimesheetRow {...{ figures, period, timesheet, openDay }} />}
          </ListItems>
        </tbody>
      </Table>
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

/** A table that is still too wide scrolls in its frame, and the page stays. */
const Frame = styled.div({ containerType: 'inline-size', overflowX: 'auto' });

const Table = styled.table({
  width: '100%',
  borderCollapse: 'collapse',
  textAlign: 'center',
  '& tr': { borderBottom: '1px solid #e0e0e0' },
  '& tbody tr:last-of-type': { borderBottom: 0 },
  '& th, & td': { padding: '10px 4px' },
  '& th': { color: '#7d7d7d', fontWeight: 400 },
  '& td': { color: 'rgba(0, 0, 0, 0.87)', lineHeight: 1.43 },
  // The day stays in one line, also where its date has several words.
  '& td:first-of-type': { whiteSpace: 'nowrap' },
  // With large letters, or on a very small phone, the cells of a day stand in lines and name their columns.
  '@container (max-width: 41ch)': {
    '& thead': { display: 'none' },
    '& tr': {
      position: 'relative',
      display: 'flex',
      flexWrap: 'wrap',
      alignItems: 'center',
      height: 'auto',
      padding: '6px 10px',
      paddingInlineEnd: 40,
      borderTop: '1px solid #e0e3e8',
      borderBottom: 0,
    },
    '& td': { padding: '4px 8px' },
    '& td:last-of-type:not(:first-of-type)': {
      position: 'absolute',
      insetBlock: 0,
      insetInlineEnd: 6,
      display: 'flex',
      alignItems: 'center',
    },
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
