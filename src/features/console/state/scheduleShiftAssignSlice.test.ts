/*
 * Runs the slice's reducer on small draft grids to pin down who ends up in which slot. The rows
 * hold only what the rules look at: the day, the kind of assignment and the worker.
 */
import { expect, test } from 'vitest';
import { ShiftAssignmentType, scheduleShiftAssignSlice } from './scheduleShiftAssignSlice';

const { reducer, actions } = scheduleShiftAssignSlice;
const { Assign, Offer, NoAssignment } = ShiftAssignmentType;

const free = (day: number) => ({ day, type: null, worker: null, convertToOpen: [] });
const slot = (day: number, type: ShiftAssignmentType, memberId: string) => ({
  ...free(day),
  type,
  worker: { memberId },
});

// Ann is assigned in each case, and `workers` lists who is in the row afterwards, with undefined
// for a free slot. In the fourth case her offer is removed first and she then takes the free slot,
// so two slots become one.
test.each([
  {
    case: 'the first free slot is taken',
    type: Assign,
    row: [slot(1, Assign, 'Bo'), free(1)],
    workers: ['Bo', 'Ann'],
  },
  { case: 'no free slot, no assignment', type: Assign, row: [slot(1, Assign, 'Bo')], workers: ['Bo'] },
  { case: 'an offer comes on top', type: Offer, row: [free(1)], workers: [undefined, 'Ann'] },
  { case: 'an old offer goes away', type: Assign, row: [free(1), slot(1, Offer, 'Ann')], workers: ['Ann'] },
  {
    case: 'an old assignment leaves its slot',
    type: NoAssignment,
    row: [slot(1, Assign, 'Ann')],
    workers: [undefined],
  },
])('$case', ({ type, row, workers }) => {
  const state = reducer(
    { assignEachDay: false, assignmentDraftGrid: [row] },
    actions.SET_ASSIGNMENT({ memberId: 'Ann' }, type),
  );
  expect(state.assignmentDraftGrid?.[0]?.map(({ worker }) => worker?.memberId)).toEqual(workers);
});

// Only the row of day 2 changes, as that is the active day. Of the conflicting shift just its id
// is kept.
test('a day of its own leaves the other days alone, and opens the conflicting shifts', () => {
  const draft = { assignEachDay: true, activeDay: 2, assignmentDraftGrid: [[free(1)], [free(2)]] };
  const state = reducer(draft, actions.SET_ASSIGNMENT({ memberId: 'Ann' }, Assign, [{ shiftId: 's1' }]));
  expect(state.assignmentDraftGrid).toEqual([
    [free(1)],
    [{ ...slot(2, Assign, 'Ann'), convertToOpen: ['s1'] }],
  ]);
});

test('days that differ in slots are assigned one by one from then on', () => {
  // Rows of one and two slots turn the mode on; the even grid that follows must not turn it off
  // again.
  const uneven = reducer(undefined, actions.SET_ASSIGNMENT_DRAFT_GRID([[free(1)], [free(2), free(2)]]));
  const even = reducer(uneven, actions.SET_ASSIGNMENT_DRAFT_GRID([[free(1)]]));
  expect([uneven.assignEachDay, even.assignEachDay]).toEqual([true, true]);
});
