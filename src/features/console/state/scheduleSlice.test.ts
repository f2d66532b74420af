/*
 * Feeds actions straight into the schedule reducer, without a store, and checks the cases where
 * one action derives or changes more than the single value it was given.
 */
import { expect, test } from 'vitest';
import { scheduleSlice, setScheduleRoles } from './scheduleSlice';

const { reducer, actions } = scheduleSlice;

test('the slot interval is that of the first day with slots, and stays when there is none', () => {
  // The first day is empty, so the second one decides: 45 - 30 gives 15.
  const slots = [[], [{ slotStartMin: 30, slotEndMin: 45 }]];
  const week = reducer(undefined, actions.SET_SLOTS_FOR_WEEK(slots));
  const emptyWeek = reducer(week, actions.SET_SLOTS_FOR_WEEK([[], []]));
  expect([week.slotInterval, emptyWeek.slotInterval]).toEqual([15, 15]);
});

test('a section is hidden and shown in turn', () => {
  // The state is given only in part here; the reducer touches no other field.
  const hidden = reducer({ hiddenSections: ['a'] }, actions.TOGGLE_SECTION_VISIBILITY('b'));
  const shown = reducer(hidden, actions.TOGGLE_SECTION_VISIBILITY('b'));
  expect([hidden.hiddenSections, shown.hiddenSections]).toEqual([['a', 'b'], ['a']]);
});

test('the roles of other locations leave out those of this one', () => {
  const role = (workerRoleInstanceId: string) => ({ workerRoleInstanceId });
  // The null of `y` counts as no roles. From `x` the role `a` drops out because this location has
  // it too, which leaves `c` and `d`.
  const rolesByBusiness = { x: [role('a'), role('c')], y: null, z: [role('d')] };
  const { payload } = setScheduleRoles([role('a'), role('b')], rolesByBusiness);
  expect(payload.rolesAcrossAllBusinesses).toEqual([role('c'), role('d')]);
});

test('a decision on a time off reaches it in every week', () => {
  const week = { timeoffObjects: [{ objectId: 't1' }, { objectId: 't2' }] };
  const state = reducer(
    { multiWeekSchedule: [week, {}, week] },
    actions.SET_MULTI_WEEK_SCHEDULE_PTO_STATUS({ ptoId: 't2', action: 'approve' }),
  );
  const decided = { timeoffObjects: [{ objectId: 't1' }, { objectId: 't2', status: 'Approved' }] };
  // The week that had no list of time off comes out with an empty one, as the reducer fills it in.
  expect(state.multiWeekSchedule).toEqual([decided, { timeoffObjects: [] }, decided]);
});
