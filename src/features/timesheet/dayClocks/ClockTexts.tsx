/*
 * Renders the same four cells as the editable fields do, but as plain text. Type and role are
 * stored as values, so their labels are looked up; place and role show just for a clock that heads
 * a segment.
 */
import { formatTime } from '../../../core/dates/formatDates';
import { isSegmentHead } from '../../timekeeping/shared/clockRecords';
import type { ClockRow } from '../state/clocksV2Slice';
import { RoleSwatch } from './RoleSwatch';
import { useClockTypeOptions } from './useClockTypeOptions';
import { useDayRoles } from './useDayLookups';

/** A clock for somebody who only looks at it. */
export function ClockTexts({ row }: { row: ClockRow }) {
  // A type without a matching option leaves its cell empty.
  const types = useClockTypeOptions(row.clockType);
  // Stays undefined while the roles are missing or none matches, and the role cell is then empty.
  const role = useDayRoles(row.clockInLocation).roles?.find(
    ({ workerRole }) => workerRole === row.workerRole,
  );
  const isHead = isSegmentHead(row);
  return (
    <>
      <td data-cell="type">{types.find(({ value }) => value === row.clockType)?.label}</td>
      <td data-cell="time">{formatTime(row.clockTime, row.clockInTimezone || undefined)}</td>
      <td data-cell="location">{isHead && row.clockInLocationName}</td>
      <td data-cell="role">
        {isHead && role && (
          <>
            <RoleSwatch color={role.roleColor} /> {role.displayWorkerRoleName ?? role.workerRole}
          </>
        )}
      </td>
    </>
  );
}
