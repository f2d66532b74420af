/*
 * Adds queries for budgets, opening hours, pay and offer rules to scheduleRtkApi. Injected
 * endpoints share the reducer, middleware and base query of that API, so no slice joins the store
 * here. The builders atLevel and withParams turn an address into a query function for the
 * endpoints that differ in little else. Where the useful part of an answer is wrapped, the
 * endpoint takes it out before it is cached.
 */
import { ScheduleLevel } from '../../../core/vocabulary/ScheduleLevel';
import { scheduleRtkApi } from '../../timekeeping/api/scheduleRtkApi';

/**
 * Serves for answers and for free parameters alike; nothing here checks the fields.
 */
type Answer = Record<string, unknown>;

/**
 * `year` and `weekStartDayOfYear` name the week together and are passed on unchanged. Without a
 * level, the preferences of the location are meant.
 */
interface WeekOfPreferences {
  level?: ScheduleLevel;
  year: number;
  weekStartDayOfYear: number;
}

/**
 * Gives a query function and not yet a call: atLevel('x')(undefined) returns the address x with
 * the level Location. The hooks built on it can therefore be used without an argument.
 */
const atLevel = (url: string) => (level: ScheduleLevel | undefined) => ({
  url,
  params: { level: level ?? ScheduleLevel.Location },
});

/**
 * The argument becomes the parameters as it stands, so callers must use the server's own names:
 * withParams('x')({ a: 1 }) asks x with a=1.
 */
const withParams = (url: string) => (params: Answer) => ({ url, params });

/** The rules and budgets that schedules follow. */
export const schedulePreferencesApi = scheduleRtkApi.injectEndpoints({
  endpoints: (build) => ({
    budgetConfig: build.query<Answer, void>({ query: () => 'budget/queryBudgetConfig' }),
    budgetPreferences: build.query<Answer, Answer>({ query: withParams('budget/queryBudgetPreferences') }),
    weeklyBudget: build.query<Answer, Answer>({ query: withParams('budget/queryWeeklyBudget') }),
    weeklyBudgetAdjustments: build.query<Answer, Answer>({
      query: withParams('budget/getBudgetAdjustmentHistory'),
    }),
    businessHours: build.query<Answer, Answer>({ query: withParams('business/queryBusinessHours') }),
    holidayHours: build.query<Answer, Answer>({ query: withParams('business/queryHolidayHours') }),
    hourlyRatePolicy: build.query<Answer, ScheduleLevel | undefined>({
      query: atLevel('policy/queryHourlyRatePolicy'),
    }),
    shiftOfferPreferences: build.query<Answer, ScheduleLevel | undefined>({
      query: atLevel('business/getShiftOfferPreference'),
    }),
    swapOfferPreferences: build.query<Answer, ScheduleLevel | undefined>({
      query: atLevel('business/getShiftSwapOfferPreference'),
    }),
    globalSchedulePreference: build.query<Answer, void>({
      query: () => 'schedule/getGlobalSchedulePreferences',
    }),
    weeklySchedulePreference: build.query<Answer, WeekOfPreferences>({
      // The same fallback as in atLevel, written out because the year and the day go along with
      // the level.
      query: ({ level = ScheduleLevel.Location, year, weekStartDayOfYear }) => ({
        url: 'business/getConsoleWeeklySchedulePreference',
        params: { level, year, weekStartDayOfYear },
      }),
      // Only the inner object is cached; whatever else the answer holds is dropped. An answer
      // without this field fails the query, since RTK Query has no data to give, so callers should
      // not count on a default.
      transformResponse: (answer: { weeklySchedulePreference: Answer }) => answer.weeklySchedulePreference,
    }),
    currentWorkerDetails: build.query<Answer, void>({
      query: () => 'engagement/workerDetails/me',
      transformResponse: (answer: { detail: Answer }) => answer.detail,
    }),
    /** Why a schedule may be changed, at some locations. */
    changeReasons: build.query<Answer, string[]>({
      // The ids are part of the cache key, and with RTK Query's usual keys their order counts: [a,
      // b] and [b, a] are two entries and two calls. Callers do well to keep the order steady.
      query: (locationIds) => ({
        url: 'compliance/violation/reason',
        params: {
          source: 'SCHEDULE',
          level: ScheduleLevel.Location,
          enabledOnly: true,
          forceControls: false,
          locationIds,
        },
      }),
    }),
    payNowConfigs: build.query<Answer, void>({
      query: () => 'payNow/configs',
      transformResponse: (answer: { record: Answer }) => answer.record,
    }),
  }),
});

/**
 * RTK Query derives these names from the endpoints, as budgetConfig gives useBudgetConfigQuery.
 * Renaming an endpoint therefore renames its hook, here and wherever it is imported.
 */
export const {
  useSwapOfferPreferencesQuery,
  useHourlyRatePolicyQuery,
  useWeeklySchedulePreferenceQuery,
  useBusinessHoursQuery,
  useCurrentWorkerDetailsQuery,
  useHolidayHoursQuery,
  useShiftOfferPreferencesQuery,
  useGlobalSchedulePreferenceQuery,
  useBudgetConfigQuery,
  useBudgetPreferencesQuery,
  useWeeklyBudgetAdjustmentsQuery,
  useWeeklyBudgetQuery,
  useChangeReasonsQuery,
  usePayNowConfigsQuery,
} = schedulePreferencesApi;
