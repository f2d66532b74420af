/*
 * Checks the direction of each trend, including that infractions point the other way from points.
 */
import { expect, test } from 'vitest';
import { findScoreTrends } from './findScoreTrends';

/**
 * Shared by the cases, which add a `totalScore` of 1 and the earlier figures.
 */
const card = { rewardsPoint: 5, infractionPoint: 4, employeeScorecards: [] };

// In the last case a total of 1 after 9 is still "up", since a first period is measured against 0.
test.each([
  {
    what: 'more points are better, more infractions are not',
    before: { prevAssessmentTotalScore: 0, prevAssessmentRewardsPoint: 2, prevAssessmentInfractionPoint: 1 },
    trends: { total: 'up', rewards: 'up', infractions: 'down' },
  },
  {
    what: 'fewer points are worse, and as many are nothing',
    before: { prevAssessmentTotalScore: 9, prevAssessmentRewardsPoint: 5, prevAssessmentInfractionPoint: 6 },
    trends: { total: 'down', rewards: undefined, infractions: 'up' },
  },
  {
    what: 'the first period has nothing to be worse than',
    isFirst: true,
    before: { prevAssessmentTotalScore: 9 },
    trends: { total: 'up', rewards: 'up', infractions: 'down' },
  },
])('$what', ({ before, isFirst = false, trends }) => {
  expect(findScoreTrends({ ...card, totalScore: 1, ...before }, isFirst)).toEqual(trends);
});
