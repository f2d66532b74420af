/*
 * Builds the rewards data once, when the module loads: settings, texts, five assessment periods
 * around today, badges and score rules. The small functions at the end shape badges and dates, and
 * the result leaves as one object. The periods stay where they are if the process runs past
 * midnight.
 */
import type {
  AssessmentPeriod,
  EprConfig,
  EprText,
  ScoreRule,
} from '../../../src/features/performance/api/rewardsRecords';
import type { Badge } from '../../../src/features/performance/shared/badges';
import { addDays, toDate, toDay } from '../timesheet/workDays';

/**
 * Going through year and day of the year drops the time of day.
 */
const today = toDate(toDay(new Date()));
const PERIOD_DAYS = 28;

/** Three periods that are over, the present one and the next. Today is the tenth day. */
const assessmentPeriods = [-3, -2, -1, 0, 1].map((index): AssessmentPeriod => {
  // Index 0 starts nine days before today and ends 18 days after it; index 1 starts on day 19. A
  // period's end is 27 days after its start, so neighbours meet without gap or overlap.
  const start = addDays(today, index * PERIOD_DAYS - 9);
  const { year, dayOfTheYear } = toDay(start);
  return {
    startDate: toText(start),
    endDate: toText(addDays(start, PERIOD_DAYS - 1)),
    periodStartYear: year,
    periodStartDayOfYear: dayOfTheYear,
    assessmentPeriodType: 'Fixed Assessment Period',
  };
});

const config: EprConfig = {
  leaderboardEnabled: true,
  isRollingAssessmentPeriod: false,
  isInfractionPointEnabled: true,
};

const texts: EprText[] = [
  { name: 'assessmentPeriodMessage', customText: 'Assessment period', defaultText: 'Assessment period' },
  { name: 'rewardsPointsMessage', customText: 'Crumbs', defaultText: 'Rewards' },
];

/**
 * The badge summary splits this list by `scoreNeeded` and keeps its order, so the rising
 * thresholds also set the order of the badges still to be won.
 */
const badges: (Badge & { scoreNeeded: number })[] = [
  badge('OnTime', 'Always on time', '✓', 30, 'Clock in on time for a whole period.'),
  badge('TeamPlayer', 'Team player', '♥', 60, 'Cover shifts for your colleagues.'),
  badge('EarlyBird', 'Early bird', '☀', 90, 'Open the bakery ten times.'),
  badge('StarBaker', 'Star baker', '★', 120, 'Reach 120 points in one period.'),
];

/**
 * These are handed out as they are; the daily points in the handlers aren't worked out from them.
 * Ranges meet in whole units: 5 minutes late falls in the first and earns 5 points, 6 in the
 * second and costs 3. A rule may have a formula instead of ranges, and the disabled one has
 * neither.
 */
const rules: ScoreRule[] = [
  {
    enabled: true,
    activityType: 'LateClockInMins',
    activityGroup: 'ATTENDANCE',
    activityDisplayName: 'Late clock-in',
    activityDescription: 'Counted from the start of your shift.',
    activityUnit: 'Mins',
    rules: [
      { min: 0, max: 5, pointType: 'REWARDS', points: 5 },
      { min: 6, max: 100_000, pointType: 'INFRACTION', points: 3 },
    ],
  },
  {
    enabled: true,
    activityType: 'NumNoShows',
    activityGroup: 'ATTENDANCE',
    activityDisplayName: 'No-shows',
    activityDescription: 'Shifts that you missed without a word.',
    activityUnit: 'Count',
    rules: [{ min: 1, max: 100_000, pointType: 'INFRACTION', points: 10 }],
  },
  {
    enabled: true,
    activityType: 'VolunteersForMoreHours',
    activityGroup: 'AVAILABILITY',
    activityDisplayName: 'Ready for more hours',
    activityUnit: 'Yes/No',
    rules: [{ min: 1, max: 1, pointType: 'REWARDS', points: 4 }],
  },
  {
    enabled: true,
    activityType: 'Breads',
    activityGroup: 'Productivity',
    activityDisplayName: 'Loaves baked',
    activityDescription: 'Per hour at the oven.',
    activityUnit: 'Count',
    advancedScoringRules: {
      ruleType: 'Advanced',
      selectedChannelType: 'Counter',
      formulaDescription: 'One point for every twenty loaves.',
      advancedFormula: 'FLOOR(loaves / 20)',
    },
  },
  { enabled: false, activityType: 'NumTavrinAccess', activityGroup: 'APPENGAGEMENT' },
];

/**
 * The key `rewards` must stay: `performanceRecords` spreads this object, and the rewards handlers
 * read the data under that name.
 */
export const rewardsRecords = { rewards: { config, texts, assessmentPeriods, badges, rules } };

function badge(name: string, displayName: string, unicode: string, scoreNeeded: number, description: string) {
  return { name, displayName, unicode, scoreNeeded, description };
}

/**
 * Gives the UTC day as YYYY-MM-DD, a form in which texts sort like dates. The search for the
 * period of a day relies on that.
 */
function toText(date: Date) {
  return date.toISOString().slice(0, 10);
}
