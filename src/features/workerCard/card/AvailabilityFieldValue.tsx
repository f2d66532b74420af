/*
 * Draws one day of a worker as a strip of bars, with planned shifts and availability over a scale
 * of hours. The field's value is JSON that holds both; each is narrowed down to the day asked for.
 * Roles come from a separate query for the same week and are matched to the shifts while
 * rendering. A link above the strip leads on to the worker's profile.
 */
import styled from '@emotion/styled';
import { dispatchIntegrationEvent } from '../../../core/bridge/bridge';
import { INTEGRATION_EVENTS } from '../../../core/bridge/integrationEvents';
import { dropZeroMinutes, formatMinutesOfDay } from '../../../core/dates/formatMinutes';
import { weekStartOf } from '../../../core/dates/weeks';
import { readNumbers, readRecords } from '../../../core/rest/readRecords';
import { useTexts } from '../../../i18n/useTexts';
import { AvailabilityBar } from '../../../ui/schedule/AvailabilityBar';
import { AvailabilityShiftBar } from '../../../ui/schedule/AvailabilityShiftBar';
import { useScheduleRoleConfigQuery } from '../../timekeeping/api/scheduleRoleApi';
import type { ShiftSegment } from '../../timekeeping/shared/clockRecords';
import { CornerLink } from './CornerLink';
import type { FieldValueProps } from './EmployeeCardFieldRow';
import { parseValue } from './parseValue';

/**
 * The parsed value of the field. Either part may be missing, and then the strip just has no bars
 * of that kind.
 */
interface Availability {
  availability?: {
    /** Here `dayOfTheWeek` counts from 1. */
    slot?: { dayOfTheWeek: number; startMinutes: number; endMinutes: number; type: string }[];
  };
  /** A list for each day. */
  shifts?: PlannedShift[][];
}

interface PlannedShift {
  shiftId: string;
  startMin: number;
  endMin: number;
  role?: string;
  localizedRole?: string;
  shiftSegments?: { segments?: ShiftSegment[] };
}

/** When somebody can work on a day, and when they do. */
export function AvailabilityFieldValue({ field, worker, weekStart, dayOfTheWeek, close }: FieldValueProps) {
  const { t } = useTexts('global');
  const { data: roles } = useScheduleRoleConfigQuery(weekStartOf(weekStart));
  // A value that parses to nothing becomes an empty object, so the card still shows the link, an
  // empty strip and the hours.
  const { availability, shifts } = parseValue<Availability>(field.value) ?? {};
  // The prop counts days from 0 and the slots count from 1: for day 0, the slots with
  // `dayOfTheWeek` 1 stay. `shifts` needs no such step, as its lists are indexed from 0.
  const slots = readRecords(availability?.slot)
    .map((slot) => readNumbers(slot, 'dayOfTheWeek', 'startMinutes', 'endMinutes'))
    .filter((slot) => slot.dayOfTheWeek === dayOfTheWeek + 1);
  // The first segment alone decides the role of a shift. Until the roles have loaded there is
  // none, and the bar is drawn without it.
  const findRole = ({ shiftSegments }: PlannedShift) =>
    roles?.find(
      ({ workerRoleInstanceId }) =>
        workerRoleInstanceId === shiftSegments?.segments?.[0]?.workerRoleInstanceId,
    );
  return (
    <>
      <CornerLink
        onClick={() => {
          dispatchIntegrationEvent(INTEGRATION_EVENTS.schedule.viewProfile, { worker });
          close();
        }}
      >
        {t('view-more')}
      </CornerLink>
      <Strip>
        {readRecords(shifts?.[dayOfTheWeek]).map((shift) => (
          <AvailabilityShiftBar key={shift.shiftId} shift={shift} role={findRole(shift)} />
        ))}
        {slots.map((slot) => (
          <AvailabilityBar key={slot.startMinutes} {...slot} />
        ))}
      </Strip>
      <Hours aria-hidden>
        {HOURS.map((hour) => (
          <span key={hour}>{dropZeroMinutes(formatMinutesOfDay(hour * 60))}</span>
        ))}
      </Hours>
    </>
  );
}

const HOURS = [0, 4, 8, 12, 16, 20, 24];

const Strip = styled.div({ position: 'relative', height: 30, overflow: 'hidden', background: '#f3f3f3' });

const Hours = styled.div({
  display: 'flex',
  justifyContent: 'space-between',
  overflow: 'hidden',
  color: '#707070',
  fontSize: 8,
});
