/*
 * Lays out the timesheet of one day from data that the caller has loaded: status, totals, planned
 * shifts, punches and time off. A failed day replaces the cards with an error view that can reload
 * it. The heading and the attestation stand outside that choice, so they don't depend on it, and
 * the attestation follows the settings alone.
 */
import styled from '@emotion/styled';
import { dateOfDay } from '../../../core/dates/dateOfDay';
import { useTexts } from '../../../i18n/useTexts';
import { ErrorView } from '../../../ui/feedback/ErrorView';
import { ListItems } from '../../../ui/feedback/ListItems';
import type { AttestationConfig } from '../../timekeeping/api/settingsCalls';
import { ShiftCard } from '../../timekeeping/shared/ShiftCard';
import type { Day } from '../api/dayCalls';
import { TimesheetStatus } from '../cards/TimesheetStatus';
import { useShiftRoles } from '../cards/useShiftRoles';
import { DayAttestation } from './DayAttestation';
import { DayBlock } from './DayBlock';
import { TimeOffEntryList } from './TimeOffEntryList';
import { TimesheetDaySummary } from './TimesheetDaySummary';
import { TimesheetDayTimeline } from './TimesheetDayTimeline';
import type { TimesheetDay } from './useTimesheetDay';
import type { TimesheetNote } from './useTimesheetNote';

interface TimesheetDayViewProps {
  date: Day;
  day: TimesheetDay;
  /** Absent while it loads, and where nobody attests. */
  attestationConfig?: AttestationConfig;
  /**
   * Held by the caller and only passed on to the attestation.
   */
  note: TimesheetNote;
}

/** What was planned for a day, what was clocked, and whether the worker attests it. */
export function TimesheetDayView({ date, day, attestationConfig, note }: TimesheetDayViewProps) {
  const { t } = useTexts('timesheet');
  // A day that has never arrived counts as loading, too, so the cards show spinners and not the
  // notes for empty lists.
  const isLoading = !day.isReady || day.isLoading;
  // Held back until the day is there, as the roles are needed only for its shifts.
  const workerRoles = useShiftRoles(!isLoading);
  // Some shifts name their day without its year, and no date: they get this one.
  const startDate = dateOfDay(date.year, date.dayOfTheYear).valueOf();
  // The order matters to the cards: `hasFailed` is asked first, so a failed day that isn't ready
  // shows the error and not endless spinners. A shift that has its own date keeps it, and the
  // computed one only fills the gap.
  return (
    <>
      <Header>
        <Title>{t('day-timesheet')}</Title>
        <TimesheetStatus status={day.status} />
      </Header>
      {day.hasFailed ? (
        <ErrorView reload={day.reload} />
      ) : (
        <>
          <TimesheetDaySummary loading={isLoading} day={day} shifts={day.shifts} />
          <ListItems items={day.shifts} keyOf={({ shiftId }) => shiftId}>
            {(shift) => (
              <ShiftCard
                shift={{ ...shift, startDate: shift.startDate ?? startDate }}
                workerRolesCache={workerRoles}
              />
            )}
          </ListItems>
          <DayBlock title={t('day-card-title-clocks')} loading={isLoading}>
            <TimesheetDayTimeline items={day.clockIns} payPeriodSplit={day.payPeriodBreakDown} />
          </DayBlock>
          <DayBlock title={t('day-card-title-time-off')} loading={isLoading}>
            <TimeOffEntryList items={day.timeOffs} />
          </DayBlock>
        </>
      )}
      {attestationConfig?.enableTimeAttestation && (
        <DayAttestation {...{ date, day, note }} config={attestationConfig} />
      )}
    </>
  );
}

/**
 * A long status wraps below the title, with 4px between the two rows.
 */
const Header = styled.header({
  display: 'flex',
  flexWrap: 'wrap',
  alignItems: 'center',
  justifyContent: 'space-between',
  gap: '4px 8px',
  marginBlock: 8,
});

const Title = styled.h1({ margin: 0, color: '#242365', fontSize: '1.25rem', fontWeight: 500 });
