/*
 * Shows a shift card for a plain shift, for one split between two places, and at full size.
 */
import type { Shift } from '../../../src/features/timekeeping/shared/clockRecords';
import { ShiftCard } from '../../../src/features/timekeeping/shared/ShiftCard';
import { workRoles } from '../../records/company';

/**
 * The fields describe one moment and must change together: 2 March is day 31 + 28 + 2 = 61, and
 * the shift runs from minute 540 to 1050, which is 9:00 to 17:30.
 */
const shift: Shift = {
  shiftId: 'shift-day',
  businessId: 'loc-pier',
  businessDisplayName: 'Pier Street',
  role: 'Baker',
  roleColor: '#F2A33A',
  startDate: '2026-03-02T14:00:00Z',
  dayOfTheYear: 61,
  startMin: 9 * 60,
  endMin: 17 * 60 + 30,
};

const splitShift: Shift = {
  ...shift,
  shiftSegments: {
    segments: [
      { businessId: 'loc-pier', workerRoleInstanceId: 'role-baker', offset: 0 },
      { businessId: 'loc-sunset', workerRoleInstanceId: 'role-counter', offset: 240 },
    ],
  },
};

export const exhibits = {
  ShiftCard: () => (
    <>
      <ShiftCard shift={shift} workerRolesCache={workRoles} />
      <ShiftCard shift={splitShift} workerRolesCache={workRoles} />
      <ShiftCard fullSize shift={shift} workerRolesCache={workRoles} />
    </>
  ),
};
