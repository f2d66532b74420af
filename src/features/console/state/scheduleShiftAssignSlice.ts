/*
 * Holds the draft in which workers are offered or assigned the slots of a shift, day by day, until
 * it is used elsewhere. `SET_ASSIGNMENT_DRAFT_GRID` has to come before `SET_ASSIGNMENT`, which
 * does nothing without a grid. An assignment then passes through `assignInRow` for each day
 * concerned: all days, or just the active one while `assignEachDay` is on.
 */
import { createSlice, type PayloadAction } from '@reduxjs/toolkit';
import type { Moment } from '../../../core/dates/moment';
import { fieldSetter } from '../../../core/store/fieldSetter';
import { joinStore } from '../../../core/store/joinStore';

export enum ShiftAssignmentType {
  Offer = 'offer',
  Assign = 'assign',
  NoAssignment = 'no-assignment',
  /**
   * A number among texts. In a row it has the same effect as `NoAssignment`: the worker is taken
   * out.
   */
  None = 0,
}

interface Worker {
  memberId: string;
  [field: string]: unknown;
}

interface ConflictingShift {
  shiftId: string;
  [field: string]: unknown;
}

interface AssignmentSlot {
  day: number;
  /**
   * Null together with `worker` when the slot is free.
   */
  type: ShiftAssignmentType | null;
  worker: Worker | null;
  /** The ids of the worker's shifts that become open. */
  convertToOpen: string[];
}

interface Assignment {
  worker: Worker;
  assignment: ShiftAssignmentType;
  conflicts: ConflictingShift[];
}

interface ScheduleShiftAssignState {
  /** Off: an assignment goes for all days at once. */
  assignEachDay: boolean;
  activeDay?: number;
  /** A row for each day. None is ever empty: its first slot tells the day. */
  assignmentDraftGrid?: AssignmentSlot[][];
  existingShifts?: unknown[];
  shifts?: unknown[];
  startOfWeek?: Moment;
}

const initialState: ScheduleShiftAssignState = { assignEachDay: false };

const set = fieldSetter<ScheduleShiftAssignState>();

export const scheduleShiftAssignSlice = createSlice({
  name: 'ScheduleShiftAssign',
  reducerPath: 'scheduleShiftAssign',
  initialState,
  reducers: {
    SET_ASSIGN_EACH_DAY_MODE: set('assignEachDay'),
    SET_EXISTING_SHIFTS: set('existingShifts'),
    SET_START_OF_WEEK: set('startOfWeek'),
    SET_ACTIVE_ASSIGNMENT_DAY: set('activeDay'),
    SET_SHIFT_DETAILS: {
      prepare: (shifts: unknown[], startOfWeek: Moment) => ({ payload: { shifts, startOfWeek } }),
      reducer(state, { payload }: PayloadAction<Pick<ScheduleShiftAssignState, 'shifts' | 'startOfWeek'>>) {
        Object.assign(state, payload);
      },
    },
    SET_ASSIGNMENT_DRAFT_GRID(state, { payload: grid }: PayloadAction<AssignmentSlot[][]>) {
      state.assignmentDraftGrid = grid;
      // Rows of different lengths cannot be filled alike, so they switch the mode on. `||=` never
      // switches it off: an even grid leaves the mode as it was.
      state.assignEachDay ||= grid.some((row) => row.length !== grid[0]?.length);
    },
    SET_ASSIGNMENT: {
      prepare: (worker: Worker, assignment: ShiftAssignmentType, conflicts: ConflictingShift[] = []) => ({
        payload: { worker, assignment, conflicts },
      }),
      reducer(state, { payload }: PayloadAction<Assignment>) {
        const { assignEachDay, activeDay } = state;
        state.assignmentDraftGrid = state.assignmentDraftGrid?.map((row) => {
          const day = row[0]?.day;
          // Rows that are not concerned are returned as they are. While `assignEachDay` is on and
          // no active day is set, that holds for every row.
          if (day === undefined || (assignEachDay && day !== activeDay)) return row;
          return assignInRow(row, day, payload);
        });
      },
    },
  },
});

joinStore(scheduleShiftAssignSlice);

function assignInRow(row: AssignmentSlot[], day: number, { worker, assignment, conflicts }: Assignment) {
  const taken = { type: assignment, worker, convertToOpen: conflicts.map((shift) => shift.shiftId) };
  // The worker's old place is cleared first, whatever the new assignment is, so nobody is in a row
  // twice. `release` gives an empty list for an offer, which makes `flatMap` drop that slot.
  const slots = row.flatMap((slot) => (slot.worker?.memberId === worker.memberId ? release(slot) : slot));
  // Offers do not use up a slot: they are appended, and a row with one free slot then has two
  // entries.
  if (assignment === ShiftAssignmentType.Offer) return [...slots, { day, ...taken }];
  if (assignment !== ShiftAssignmentType.Assign) return slots;
  // An assigned worker gets the first free slot, which may be the one just released. If there is
  // none, the index is -1, no slot matches it and the row stays without the worker.
  const free = slots.findIndex((slot) => !slot.worker);
  return slots.map((slot, index) => (index === free ? { ...slot, ...taken } : slot));
}

/** What stays of a slot without its worker: nothing of an offer, and a free slot of an assignment. */
function release({ day, type }: AssignmentSlot): AssignmentSlot[] {
  return type === ShiftAssignmentType.Offer ? [] : [{ day, type: null, worker: null, convertToOpen: [] }];
}
