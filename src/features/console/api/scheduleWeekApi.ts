/*
 * Asks about, changes and scores the schedule of a week, with endpoints injected into
 * scheduleRtkApi. Those that take a `startOfWeek` send it through toWeekStart, so they all name a
 * week in the same way. staffingForWeek builds its parameters in layers, from defaults through the
 * caller's options to those of the schedule type. No endpoint here declares tags, so
 * updateScheduleForWeek does not by itself reload cached weeks.
 */
import type { MomentInput } from '../../../core/dates/moment';
import { shiftByUtcOffset } from '../../../core/dates/shiftByUtcOffset';
import { scheduleRtkApi } from '../../timekeeping/api/scheduleRtkApi';
import type { ScheduleType } from '../state/ScheduleType';
import { cleanShiftsPayload } from './cleanShiftsPayload';

type Answer = Record<string, unknown>;
/**
 * Taken from cleanShiftsPayload itself, so the type of the shifts follows that function when it
 * changes.
 */
type Shifts = Parameters<typeof cleanShiftsPayload>[0];

interface Week {
  startOfWeek: MomentInput;
}

/**
 * Fields that are left out fall back to the defaults in staffingForWeek, such as 0 for
 * `updatedSince`.
 */
interface WeekStaffing extends Week {
  businessId?: string;
  refresh?: boolean;
  scheduleType?: ScheduleType;
  statusCheck?: boolean;
  updatedSince?: number;
}

/** What each kind of schedule adds to the question. The manager's own adds nothing. */
const TYPE_PARAMS: Partial<Record<ScheduleType, Answer>> = {
  DumbTemplate: { template: true },
  SmartTemplate: { scheduleType: 'SmartTemplate' },
  TMSchedule: { showLastPublish: true },
  Tavrin: { systemSchedule: true },
};

/**
 * The shift by the UTC offset comes before the conversion, because toISOString writes the time in
 * UTC and the offset can no longer be seen afterwards.
 */
const toWeekStart = (date: MomentInput) => shiftByUtcOffset(date).toISOString();

/** The schedules of single weeks. */
export const scheduleWeekApi = scheduleRtkApi.injectEndpoints({
  endpoints: (build) => ({
    detectScheduleChange: build.mutation<Answer, Week & { changedShifts?: Shifts }>({
      // The shifts pass through cleanShiftsPayload, which is given the name workerKey;
      // updateScheduleForWeek sends its shifts as they are.
      query: ({ startOfWeek, changedShifts }) => ({
        url: 'schedule/detectScheduleChange',
        method: 'POST',
        body: {
          startOfWeek: toWeekStart(startOfWeek),
          changedShifts: cleanShiftsPayload(changedShifts, ['workerKey']),
        },
      }),
    }),
    updateScheduleForWeek: build.mutation<Answer, Week & { changedShifts?: Shifts }>({
      query: ({ startOfWeek, changedShifts }) => ({
        url: 'schedule/updateScheduleForWeek',
        method: 'POST',
        body: { startOfWeek: toWeekStart(startOfWeek), changedShifts },
      }),
    }),
    hasScheduleForWeek: build.query<Answer, Week & { lastPublish?: boolean }>({
      query: ({ startOfWeek, lastPublish = false }) => ({
        url: 'schedule/hasScheduleForWeek',
        params: { startOfWeek: toWeekStart(startOfWeek), lastPublish },
      }),
    }),
    pastWeekSummary: build.query<Answer, Week>({
      query: ({ startOfWeek }) => ({
        url: 'schedule/getScheduleSummaryForPastWeeksAndCurrentWeek',
        params: { startOfWeek: toWeekStart(startOfWeek) },
      }),
    }),
    scheduleSummary: build.query<Answer, Week>({
      query: ({ startOfWeek }) => ({
        url: 'schedule/getScheduleWeekSummary',
        params: { startOfWeek: toWeekStart(startOfWeek) },
      }),
    }),
    staffingForSlots: build.query<Answer, Week & Answer>({
      // `more` is spread last, so a caller can override the three flags: { refresh: true }
      // replaces the false above it. A key given as undefined replaces the default as well.
      query: ({ startOfWeek, ...more }) => ({
        url: 'schedule/getStaffingForSlots',
        params: {
          startOfWeek: toWeekStart(startOfWeek),
          refresh: false,
          statusCheck: false,
          useCoverageGraph: false,
          ...more,
        },
      }),
    }),
    staffingForWeek: build.query<Answer, WeekStaffing>({
      // Later layers win: defaults, then `more`, then the type's parameters, then the business.
      // For Tavrin with { refresh: true }, `refresh` becomes true and `systemSchedule: true` is
      // added. A type without an entry in TYPE_PARAMS spreads undefined, which adds nothing, and a
      // missing business leaves no parameter behind. `scheduleType` is taken out of `more` because
      // the server is sent what the table gives for it, not the type itself.
      query: ({ startOfWeek, businessId, scheduleType, ...more }) => ({
        url: 'schedule/getStaffingForWeek',
        params: {
          phase: 'assignment',
          refreshForecast: false,
          tavrinScheduleOnly: false,
          startOfWeek: toWeekStart(startOfWeek),
          refresh: false,
          statusCheck: false,
          updatedSince: 0,
          ...more,
          ...(scheduleType && TYPE_PARAMS[scheduleType]),
          ...(businessId && { businessId }),
        },
      }),
    }),
    /** In percent. */
    getScheduleScore: build.query<number, Answer & { scheduleViewMode?: string }>({
      // The view mode picks the address and is not sent. Only 'day' leads to the score by day; any
      // other value, or none, leads to the score by week.
      query: ({ scheduleViewMode, ...params }) => ({
        url: `scheduleScore/getScoreBy${scheduleViewMode === 'day' ? 'Day' : 'Week'}`,
        params,
      }),
      // The server's 0.85 becomes 85. Nothing is rounded, so 0.57 gives 56.99999999999999 and
      // whoever shows the score must round it.
      transformResponse: ({ score }: { score: number }) => 100 * score,
    }),
  }),
});

/**
 * updateScheduleForWeek has no hook in this list; it is reached through the endpoints of
 * scheduleWeekApi.
 */
export const {
  useHasScheduleForWeekQuery,
  useScheduleSummaryQuery,
  useStaffingForSlotsQuery,
  useStaffingForWeekQuery,
  usePastWeekSummaryQuery,
  useGetScheduleScoreQuery,
  useDetectScheduleChangeMutation,
} = scheduleWeekApi;
