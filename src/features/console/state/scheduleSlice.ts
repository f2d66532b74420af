/*
 * Holds the schedule that is being looked at or edited, with its roles, rules, hours and slots.
 * Simple fields go through the local `set`, which wraps the value in a payload under a name and
 * unwraps it in the reducer. The other actions derive something on the way: the roles found only
 * elsewhere, the slot length, the status of a time off, the hidden sections. Fields start out
 * absent, so reducers and readers have to cope with `undefined`.
 */
import { createSlice, type PayloadAction } from '@reduxjs/toolkit';
import type { Moment } from '../../../core/dates/moment';
import { joinStore } from '../../../core/store/joinStore';
import type { ApprovalStatus } from './scheduleVocabulary';

interface ScheduleRole {
  workerRoleInstanceId: string;
  [field: string]: unknown;
}

/** In minutes from the start of the day. */
interface ScheduleSlot {
  slotStartMin: number;
  slotEndMin: number;
}

interface ScheduleWeek {
  timeoffObjects?: { objectId: string; status?: ApprovalStatus; [field: string]: unknown }[];
  [field: string]: unknown;
}

interface ScheduleState {
  date?: Moment;
  context?: unknown;
  roles?: ScheduleRole[];
  /**
   * Worked out by `SET_ROLES` from the roles of each business; it changes together with `roles`.
   */
  rolesAcrossAllBusinesses?: ScheduleRole[];
  rolesInChildLocations?: ScheduleRole[];
  smartTemplateId?: string;
  businessLevelTemplate?: unknown;
  multiWeekSchedule?: ScheduleWeek[];
  multiWeekOrRuleScheduleConfig?: unknown;
  scheduleRestrictionBalances?: unknown;
  scheduleRulesAssignments?: unknown;
  globalSchedulePreferences?: unknown;
  weeklySchedulePreference?: unknown;
  hourlyRatePolicy?: unknown;
  businessHours?: unknown;
  businessHoursForWeek?: unknown;
  /** A list for each day. */
  slotsForWeek?: ScheduleSlot[][];
  /** The length of a slot in minutes. */
  slotInterval?: number;
  hiddenSections?: string[];
}

const initialState: ScheduleState = {};

/**
 * From the action of a decision to the status it leads to. An action that isn't a key here gives
 * `undefined`.
 */
const TIME_OFF_STATUSES: Record<string, ApprovalStatus> = { approve: 'Approved', decline: 'Rejected' };

/**
 * `set` is called while this module loads, before the line that declares it. That works because
 * function declarations are hoisted; as a `const` it would throw here.
 */
export const scheduleSlice = createSlice({
  name: 'Schedule',
  reducerPath: 'schedule',
  initialState,
  reducers: {
    SET_CURRENTLY_EDITED_SMART_TEMPLATE_ID: set('smartTemplateId'),
    SET_MULTI_WEEK_SCHEDULE: set('multiWeekSchedule'),
    SET_SCHEDULE_RESTRICTION_BALANCES: set('scheduleRestrictionBalances'),
    SET_BUSINESS_LEVEL_TEMPLATE: set('businessLevelTemplate'),
    SET_SCHEDULE_RULES_ASSIGNMENTS: set('scheduleRulesAssignments'),
    SET_MULTI_WEEK_OR_RULE_SCHEDULE_CONFIG: set('multiWeekOrRuleScheduleConfig'),
    SET_GLOBAL_SCHEDULE_PREFERENCES: set('globalSchedulePreferences'),
    SET_HOURLY_RATE_POLICY: set('hourlyRatePolicy'),
    SET_WEEKLY_SCHEDULE_PREFERENCES: set('weeklySchedulePreference'),
    SET_ROLES_IN_CHILD_LOCATIONS: set('rolesInChildLocations'),
    SET_DATE: set('date'),
    SET_BUSINESS_HOURS_FOR_WEEK: set('businessHoursForWeek', 'hours'),
    SET_BUSINESS_HOURS: set('businessHours', 'hours'),
    SET_CONTEXT: set('context'),
    // Returning a value replaces the whole state, so every field is absent again, also those that
    // other actions have filled.
    SET_INITIAL_STATE: () => initialState,

    SET_ROLES: {
      // The comparison runs before the dispatch, so the payload already carries both lists.
      // Without `rolesByBusiness` the second list is empty, and it replaces the earlier one.
      prepare: (roles: ScheduleRole[], rolesByBusiness?: Record<string, ScheduleRole[] | null>) => ({
        payload: { roles, rolesAcrossAllBusinesses: findOtherRoles(roles, rolesByBusiness) },
      }),
      reducer(state, { payload }: PayloadAction<Pick<ScheduleState, 'roles' | 'rolesAcrossAllBusinesses'>>) {
        Object.assign(state, payload);
      },
    },
    SET_SLOTS_FOR_WEEK: {
      prepare: (slots: ScheduleSlot[][]) => ({ payload: { slots } }),
      reducer(state, { payload: { slots } }: PayloadAction<{ slots: ScheduleSlot[][] }>) {
        state.slotsForWeek = slots;
        // Flattening keeps the order of the days and skips the empty ones, so this is the first
        // slot of the first day that has any.
        const [firstSlot] = slots.flat();
        // One slot stands for all of them: 30 to 45 gives 15. A week without slots keeps the
        // interval of the week before.
        if (firstSlot) state.slotInterval = firstSlot.slotEndMin - firstSlot.slotStartMin;
      },
    },
    SET_MULTI_WEEK_SCHEDULE_PTO_STATUS: {
      prepare: (ptoChange: { ptoId: string; action: string }) => ({ payload: { ptoChange } }),
      reducer(state, { payload }: PayloadAction<{ ptoChange: { ptoId: string; action: string } }>) {
        const { ptoId, action } = payload.ptoChange;
        // A time off can be listed in several weeks, so the search goes on after a match.
        for (const week of state.multiWeekSchedule ?? []) {
          week.timeoffObjects ??= [];
          for (const timeOff of week.timeoffObjects) {
            if (timeOff.objectId === ptoId) timeOff.status = TIME_OFF_STATUSES[action];
          }
        }
      },
    },
    TOGGLE_SECTION_VISIBILITY: {
      prepare: (sectionName: string) => ({ payload: { sectionName } }),
      reducer(state, { payload: { sectionName } }: PayloadAction<{ sectionName: string }>) {
        const { hiddenSections = [] } = state;
        // A name that is in the list is taken out, any other is added at the end. Both ways build
        // a new array.
        state.hiddenSections = hiddenSections.includes(sectionName)
          ? hiddenSections.filter((name) => name !== sectionName)
          : [...hiddenSections, sectionName];
      },
    },
  },
});

export const selectSchedule = joinStore(scheduleSlice);

export const { SET_DATE: setScheduleDate, SET_ROLES: setScheduleRoles } = scheduleSlice.actions;

/** Replaces one field. The payload carries its value by name. */
function set<Field extends keyof ScheduleState>(field: Field, payloadName: string = field) {
  type Value = ScheduleState[Field];
  return {
    // The payload name can differ from the field: `SET_BUSINESS_HOURS(value)` carries `{ hours:
    // value }` and fills `businessHours`, while `SET_DATE(value)` carries `{ date: value }`.
    prepare: (value: Value) => ({ payload: { [payloadName]: value } }),
    reducer(state: ScheduleState, { payload }: PayloadAction<Record<string, Value>>) {
      // The value is looked up under the same name that `prepare` used. An action built by hand
      // with another name would set the field to `undefined`.
      state[field] = payload[payloadName] as Value;
    },
  };
}

/** The roles that only other locations have. */
function findOtherRoles(roles: ScheduleRole[], rolesByBusiness: Record<string, ScheduleRole[] | null> = {}) {
  const ownIds = new Set(roles.map((role) => role.workerRoleInstanceId));
  // A role that two other locations share comes out twice, since only the own roles are filtered
  // out.
  return Object.values(rolesByBusiness)
    .flatMap((list) => list ?? [])
    .filter((role) => !ownIds.has(role.workerRoleInstanceId));
}
