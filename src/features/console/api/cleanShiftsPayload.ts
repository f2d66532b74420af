interface ShiftRecord {
  workerKey?: { memberId?: string; [field: string]: unknown };
  [field: string]: unknown;
}

/** Fields that the server works out by itself, or that are sent to it elsewhere. */
const DROPPED_FIELDS = [
  'compliance',
  'associatedStaffingShiftId',
  '__mealBreakHash',
  '__complianceHash',
  'notes',
  'breaks',
];

/** Copies of shifts as the server's change detection takes them. Fields named in `keep` stay whole. */
export function cleanShiftsPayload(shifts?: ShiftRecord[], keep: string[] = []) {
  return shifts?.map((shift) => {
    const fields = Object.entries(shift).filter(
      ([name]) => !DROPPED_FIELDS.includes(name) || keep.includes(name),
    );
    const cleaned: ShiftRecord = Object.fromEntries(fields);
    if (cleaned.workerKey && !keep.includes('workerKey')) {
      cleaned.workerKey = { memberId: cleaned.workerKey.memberId };
    }
    return cleaned;
  });
}
