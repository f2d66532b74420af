/*
 * Draws the punches of one group under the role and the place they belong to. The role's name and
 * colour come from that location, and so does the time zone in which `ClockEntryList` writes the
 * times.
 */
import styled from '@emotion/styled';
import { useAppState } from '../../../core/session/AppContext';
import { nameInitials } from '../../../ui/text/letterCase';
import { useBusinessById } from '../../timekeeping/shared/useBusinesses';
import { useLocationWorkerRoles } from '../../timekeeping/shared/useWorkerRoles';
import { TimesheetSpinner } from '../cards/TimesheetSpinner';
import { ClockEntryList } from './ClockEntryList';
import type { ClockGroup } from './groupClocks';

/** Where and as what somebody worked, with the punches in the time of that place. */
export function TimesheetDayClockGroup({ workerRole, locationId, locationName, list }: ClockGroup) {
  const { business } = useAppState();
  const { getDisplayName, getColor } = useLocationWorkerRoles(locationId);
  // The list waits for the location, as its zone may differ from the fallbacks and the times would
  // jump. If the location has no zone, that of the first punch counts, then that of the current
  // business.
  const { timeZone, isLoading } = useBusinessById(locationId);
  return (
    <Group>
      <Role style={{ color: getColor(workerRole) ?? '#3fbed0' }}>{getDisplayName(workerRole)}</Role>
      <Place>{locationName}</Place>
      {isLoading ? (
        <TimesheetSpinner />
      ) : (
        <ClockEntryList
          timeZone={timeZone ?? list[0]?.clockInTimezone ?? business?.timeZone}
          timeClocks={list}
        />
      )}
    </Group>
  );
}

/**
 * Only a group directly after another one gets the line, so the first has none.
 */
const Group = styled.section({
  '& + &': { marginTop: 12, paddingTop: 12, borderTop: '1px solid #eceef1' },
});

const Role = styled.div({ fontWeight: 500, ...nameInitials });

const Place = styled.div({ marginBottom: 10, color: '#919eab', ...nameInitials });
