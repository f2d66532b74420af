/*
 * Fetches the settings, periods, scores and badges of the performance rewards screens and reshapes
 * each answer before it is cached. A call first passes a check of its parameters, then goes out
 * through the app's base query, and its `transformResponse` unwraps the record or list and reads
 * the numeric fields. The four settings endpoints share one tag, so invalidating it refetches
 * those in use together. The endpoints are handed to the store as the module loads, and components
 * use the generated hooks.
 */
import { createApi } from '@reduxjs/toolkit/query/react';
import { callPath } from '../../../core/rest/callPath';
import { readAmounts, readNumber, readNumbers, readRecords } from '../../../core/rest/readRecords';
import { appBaseQuery } from '../../../core/store/appBaseQuery';
import { joinStore } from '../../../core/store/joinStore';
import { type Badge, BadgeType, type WorkerBadge } from '../shared/badges';
import type {
  AssessmentPeriod,
  BadgesSummary,
  DayScore,
  EprConfig,
  EprText,
  ScoreCard,
  ScoreRank,
  ScoreRule,
} from './rewardsRecords';

interface Days {
  fromDate?: string;
  toDate?: string;
}

interface DaysOfEngagement extends Days {
  engagementId?: string;
}

interface SummaryDay {
  memberId: string;
  year?: number | null;
  dayOfYear?: number | null;
}

/**
 * Fails a call that lacks one of its values, instead of sending it: the server would answer for another time or person.
 */
const sendCompleteCall: typeof appBaseQuery = (request, api, extraOptions) => {
  // A request given as a plain string has no parameters, so it passes the check. Values built into
  // the path aren't looked at either: a caller has to make sure of `memberId` itself.
  const params = typeof request === 'string' ? {} : request.params;
  // Only undefined and null count as lacking. 0, false and an empty string go through.
  const isComplete = Object.values(params ?? {}).every((value) => value !== undefined && value !== null);
  // The failure is returned, not thrown, as a base query must do, so the hook shows it as an
  // ordinary `error` and nothing is sent.
  return isComplete ? appBaseQuery(request, api, extraOptions) : { error: { status: 'CUSTOM_ERROR' } };
};

/**
 * The constant assertion keeps the literal names, so they can be checked as keys of the score
 * card.
 */
const CARD_NUMBERS = [
  'totalScore',
  'rewardsPoint',
  'infractionPoint',
  'rank',
  'prevAssessmentTotalScore',
  'prevAssessmentRewardsPoint',
  'prevAssessmentInfractionPoint',
  'prevAssessmentRank',
] as const;

/** Missing points stay missing, for 0 would be a score. */
const readScoreCard = ({ record }: { record?: Partial<ScoreCard> }): ScoreCard => ({
  ...readNumbers(record ?? {}, ...CARD_NUMBERS),
  employeeScorecards: readRanks(record?.employeeScorecards),
});

/**
 * `readScoreCard` above may use this because it runs only when an answer arrives, long after the
 * module has been evaluated.
 */
const readRanks = (ranks?: ScoreRank[]) =>
  readRecords(ranks).map((rank) => readNumbers(rank, 'rank', 'prevAssessmentRank', 'totalScore'));

/**
 * Shared by the summary's two badge lists and the worker's counts, so `scoreNeeded` and
 * `securedCount` are read the same way wherever they come from.
 */
const readBadges = (badges?: WorkerBadge[]) =>
  readRecords(badges).map((badge) => readNumbers(badge, 'scoreNeeded', 'securedCount'));

/** A record without points says that there are none. Without a record, the points are unknown. */
const readBadgesSummary = ({ record }: { record?: Partial<BadgesSummary> }): BadgesSummary => ({
  ...record,
  workerBadgeApiList: readBadges(record?.workerBadgeApiList),
  rewardBadgesList: readBadges(record?.rewardBadgesList),
  totalScore: record && readAmounts(record, 'totalScore').totalScore,
  rankingInAssessmentPeriod: readNumber(record?.rankingInAssessmentPeriod) ?? 0,
});

export const rewardsApi = createApi({
  reducerPath: 'rewardsApi',
  baseQuery: sendCompleteCall,
  tagTypes: ['Settings'],
  // What a screen shows may have changed since somebody last looked at it.
  refetchOnMountOrArgChange: true,
  endpoints: (build) => ({
    getEprConfig: build.query<EprConfig, void>({
      query: () => 'employee/perfrewards/',
      // Without a record, every switch is undefined and so counts as off.
      transformResponse: (answer: { record?: EprConfig }) => answer.record ?? {},
      providesTags: ['Settings'],
    }),
    getInfractionStatus: build.query<EprConfig, void>({
      query: () => 'employee/score/infraction/status',
      transformResponse: (answer: { record?: EprConfig }) => answer.record ?? {},
      providesTags: ['Settings'],
    }),
    getEprTexts: build.query<EprText[], void>({
      query: () => 'employee/perfrewards/texts',
      transformResponse: (answer: { records?: EprText[] }) => readRecords(answer.records),
      providesTags: ['Settings'],
    }),
    getAssessmentPeriods: build.query<AssessmentPeriod[], void>({
      query: () => ({
        url: 'employee/perfrewards/assessmentPeriods',
        params: { forApprovalStatus: true },
      }),
      // Missing and null records both throw, which rejects the query: the hook then holds an error
      // and not a list.
      transformResponse: ({ records }: { records?: AssessmentPeriod[] | null }) => {
        // With an empty list, the screens would show the points of the coming week, which is no period.
        if (!records) throw new Error('The answer holds no periods');
        // A period without its days can't be chosen.
        return readRecords(records).filter(({ startDate, endDate }) => startDate && endDate);
      },
      providesTags: ['Settings'],
    }),
    /** The summary of the period that holds the day; without a day, of the present period. */
    getBadgesSummary: build.query<BadgesSummary, SummaryDay>({
      // The year and the day go together or not at all. With year 2025 and no day, the parameters
      // are empty and the present period is asked for; passing the null on would make
      // `sendCompleteCall` fail the call.
      query: ({ memberId, year, dayOfYear }) => ({
        url: callPath`employee/perfrewards/badgesSummary/${memberId}`,
        params: year && dayOfYear ? { dayOfYear, year } : {},
      }),
      transformResponse: readBadgesSummary,
    }),
    getScoreCard: build.query<ScoreCard, Days>({
      // Both days are optional in the type, but a call without one of them ends as an error before
      // it is sent. Callers should skip the query until they know the period.
      query: ({ fromDate, toDate }) => ({
        url: 'employee/score/card/for/user',
        params: { fromDate, toDate },
      }),
      transformResponse: readScoreCard,
    }),
    getScoreRanks: build.query<ScoreRank[], Days>({
      query: ({ fromDate, toDate }) => ({ url: 'employee/score/card/ranks', params: { fromDate, toDate } }),
      transformResponse: (answer: { records?: ScoreRank[] }) => readRanks(answer.records),
    }),
    getDayScores: build.query<DayScore[], DaysOfEngagement>({
      // All three values are needed here, the engagement as well as the two days, or the call
      // fails unsent.
      query: ({ engagementId, fromDate, toDate }) => ({
        url: 'employee/score/list',
        params: { engagementId, fromDate, toDate },
      }),
      // The numbers are read before the filter, so it judges the values that the screens will get.
      // A score whose year or day is missing or 0 can't be placed on a date and is dropped.
      transformResponse: ({ record }: { record?: { dayScoreList?: DayScore[] } }) =>
        readRecords(record?.dayScoreList)
          .map((score) => readNumbers(score, 'year', 'dayOfTheYear', 'rewards', 'infractions'))
          .filter(({ year, dayOfTheYear }) => year && dayOfTheYear),
    }),
    getScoreRules: build.query<ScoreRule[], DaysOfEngagement>({
      query: ({ engagementId, fromDate, toDate }) => ({
        url: 'employee/score/rules',
        params: { engagementId, fromDate, toDate },
      }),
      // The rules are taken from the first record alone. One that lacks `enabled` is left out like
      // one that is switched off, and an answer without records gives an empty list.
      transformResponse: ({ records }: { records?: { rules?: ScoreRule[] }[] }) =>
        readRecords(readRecords(records)[0]?.rules).filter(({ enabled }) => enabled),
    }),
    /** The badges that the enterprise gives for points. */
    getRewardBadges: build.query<Badge[], { enterpriseId?: string }>({
      // An enterprise that isn't known yet makes the call fail, where leaving the parameter out
      // would ask for badges without naming an enterprise.
      query: ({ enterpriseId }) => ({
        url: 'badge/queryBadge',
        params: { type: BadgeType.Rewards, enterpriseId },
      }),
      transformResponse: ({ badges }: { badges?: Badge[] }) => readRecords(badges),
    }),
    /** How often the worker has earned each badge. */
    getWorkerBadgeCounts: build.query<WorkerBadge[], { workerId: string }>({
      query: ({ workerId }) => ({
        url: 'badge/queryWorkerBadgeCount',
        params: { type: BadgeType.Rewards, workerId },
      }),
      transformResponse: (answer: { records?: WorkerBadge[] }) => readBadges(answer.records),
    }),
  }),
});
joinStore(rewardsApi);

export const {
  useGetEprConfigQuery,
  useGetInfractionStatusQuery,
  useGetEprTextsQuery,
  useGetAssessmentPeriodsQuery,
  useGetBadgesSummaryQuery,
  useGetScoreCardQuery,
  useGetScoreRanksQuery,
  useGetDayScoresQuery,
  useGetScoreRulesQuery,
  useGetRewardBadgesQuery,
  useGetWorkerBadgeCountsQuery,
} = rewardsApi;
