import { HttpResponse } from 'msw';
import { expect, test } from 'vitest';
import { comeBackAfter } from '../../../../dev/api/comeBackAfter';
import { renderInApp } from '../../../../dev/api/renderInApp';
import { rest } from '../../../../dev/api/rest';
import type { StandInApi } from '../../../../dev/api/standInApi';
import { allAnswered } from '../../../../dev/api/testApi';
import type { ScoreRank } from '../api/rewardsRecords';
import { MobileEPR } from './MobileEPR';

const open = (prepare?: (api: StandInApi) => void) =>
  renderInApp(<MobileEPR engagementId="engagement-2" />, 'luis', {}, prepare);

// Both answers are odd on purpose: the list of scorecards holds a null, and the summary of badges
// is an empty record. Neither may break the home screen.
test('without a score yet, the worker is told so and sees everything else, also beside a broken record', async () => {
  const { screen } = await open((api) =>
    api.override(
      rest.get('employee/score/card/for/user', () =>
        HttpResponse.json({ record: { employeeScorecards: [null] } }),
      ),
      rest.get('employee/perfrewards/badgesSummary/:id', () => HttpResponse.json({ record: {} })),
    ),
  );
  await expect.element(screen.getByText("You haven't earned any points yet")).toBeVisible();
  await expect.element(screen.getByText('View leaderboard')).toBeVisible();
  expect(screen.getByText('Your score').query()).toBeNull();
  expect(screen.getByText('Congratulations!').query()).toBeNull();
  // The scores of earlier periods are still there.
  await screen.getByText('View score details').click();
  await expect.element(screen.getByRole('button', { name: 'Assessment period' }).first()).toBeVisible();
});

// Here the answer has no `record` at all, unlike the empty one in the test above. That is no proof
// of missing points, so the message must stay away.
test('an answer without a summary of the badges tells nobody that there are no points', async () => {
  const { screen } = await open((api) =>
    api.override(rest.get('employee/perfrewards/badgesSummary/:id', () => HttpResponse.json({}))),
  );
  await expect.element(screen.getByText('View leaderboard')).toBeVisible();
  expect(screen.getByText("You haven't earned any points yet").query()).toBeNull();
});

test('between two periods, the coming week counts', async () => {
  const { api, screen } = await open(({ records: { rewards } }) => {
    // The three periods that remain don't hold today, so the provider finds no active one and
    // `currentPeriod` stays undefined.
    rewards.assessmentPeriods = rewards.assessmentPeriods.slice(0, 3);
  });
  await expect.element(screen.getByText('7 days left')).toBeVisible();
  const { fromDate = '', toDate = '' } =
    api.requests.find(({ path }) => path === 'employee/score/card/for/user')?.query ?? {};
  // The span asked for is exactly one week: 7 × 24 × 3,600,000 = 604,800,000 ms.
  expect(Date.parse(toDate) - Date.parse(fromDate)).toBe(7 * 24 * 3_600_000);

  // The scores screen has no current period to show figures for.
  await screen.getByText('View score details').click();
  await expect.element(screen.getByText('Nothing to show yet')).toBeVisible();
});

test('a failed call covers the screen until it succeeds; a failed configuration only switches things off', async () => {
  const { api, screen } = await open((server) => {
    server.conditions = ['500@score/card', '500@infraction/status'];
  });
  await expect.element(screen.getByText('Something went wrong')).toBeVisible();
  await allAnswered(api);
  // The score card works again while the infraction status goes on failing, so the refresh must
  // uncover the screen without it.
  api.conditions = ['500@infraction/status'];
  await screen.getByText('Refresh').click();
  await expect.element(screen.getByText('Your score')).toBeVisible();
  // The provider merges the settings and the infraction status only when both are there. One
  // failure therefore empties the whole configuration, and the leaderboard goes along with the
  // infractions.
  expect(screen.getByText('View leaderboard').query()).toBeNull();
  expect(screen.getByText('Infractions').query()).toBeNull();
});

test('on the next day the old points stay when newer ones fail, and in the next period they go', async () => {
  const { api, screen } = await open();
  const points = screen.getByText('Your score');
  await expect.element(points).toBeVisible();
  await allAnswered(api);
  // From here on every call under `employee` fails, so whatever is still visible was loaded
  // before.
  api.conditions = ['500@employee'];
  const dayMs = 24 * 3_600_000;
  comeBackAfter(dayMs);
  await allAnswered(api);
  await expect.element(points).toBeVisible();
  // This jump leads into another period, whose points have never loaded. There is nothing old to
  // keep, so the error covers the screen.
  comeBackAfter(20 * dayMs);
  await expect.element(screen.getByText('Something went wrong')).toBeVisible();
});

// The leaderboard link depends on the configuration, which doesn't cause the error itself. Seeing
// the link after the refresh proves that the configuration was asked for again.
test('a refresh also asks again for what only switches things on', async () => {
  const { api, screen } = await open((server) => {
    server.conditions = ['500@employee'];
  });
  await expect.element(screen.getByText('Something went wrong')).toBeVisible();
  await allAnswered(api);
  api.conditions = [];
  await screen.getByText('Refresh').click();
  await expect.element(screen.getByText('View leaderboard')).toBeVisible();
});

test('rules are not asked for without the engagement that they belong to', async () => {
  const { api, screen } = await renderInApp(<MobileEPR />);
  await screen.getByRole('link', { name: 'Rules' }).click();
  await expect.element(screen.getByText('Something went wrong')).toBeVisible();
  // Checked after the error is visible, when the screen has already decided what to ask for.
  expect(api.requests.map(({ path }) => path)).not.toContain('employee/score/rules');
});

test('a rolling period is looked at week by week', async () => {
  const { screen } = await open(({ records: { rewards } }) => {
    rewards.config.isRollingAssessmentPeriod = true;
    // A single period is left, and it is cut into four weeks. Today falls into the second one, and
    // the fourth hasn't begun.
    rewards.assessmentPeriods = rewards.assessmentPeriods.slice(3, 4);
  });
  await screen.getByText('View leaderboard').click();
  const weeks = screen.getByRole('button', { name: 'Assessment period' });
  await expect.element(weeks.nth(3)).toBeDisabled();
  await expect.element(weeks.nth(1)).toHaveAttribute('aria-pressed', 'true');
  expect(weeks.elements()).toHaveLength(4);
});

/**
 * The score follows from the rank: 1 gives 999 and 2 gives 998, while a null rank also leaves the
 * score null.
 */
const worker = (number: number, rank: number | null): ScoreRank => ({
  workerId: `member-${number}`,
  firstName: 'Worker',
  lastName: String(number),
  rank,
  totalScore: rank && 1000 - rank,
});

async function openLeaderboard(records: ScoreRank[]) {
  const { screen } = await open((api) =>
    api.override(rest.get('employee/score/card/ranks', () => HttpResponse.json({ records }))),
  );
  await screen.getByText('View leaderboard').click();
  return screen;
}

// The records come out of order, so the screen has to sort them. Three people share rank 2, which
// gives one podium entry for "Multiple employees" and a "+2".
test('those who share a rank stand together, whoever has none comes last and on no podium', async () => {
  const screen = await openLeaderboard([
    worker(9, null),
    ...[3, 4, 5].map((number) => worker(number, 2)),
    worker(1, 1),
  ]);
  await expect.element(screen.getByText('+2')).toBeVisible();
  const lists = screen.getByRole('list');
  // The text of neighbouring elements runs together: "1", "Worker 1", "999 pts".
  await expect.element(lists.nth(0)).toHaveTextContent('1Worker 1999 pts2Multiple employees998 pts');
  expect(lists.nth(0).getByRole('listitem').elements()).toHaveLength(2);
  const ranks = lists.nth(1).getByRole('listitem');
  await expect.element(ranks.first()).toHaveTextContent('1.Worker 1999 pts');
  await expect.element(ranks.last()).toHaveTextContent('N/A.Worker 9-');
  // Luis, who looks at the leaderboard, is not on it.
  expect(screen.getByText('My rank').query()).toBeNull();
});

// The second case puts all 500 into one shared rank, so drawing in steps must also work within a
// single rank.
test.each([
  { what: 'each with a rank of their own', rankOf: (number: number) => number },
  { what: 'all with the same one', rankOf: () => 1 },
])('500 people, $what, come ten at a time', async ({ rankOf }) => {
  const everybody = Array.from({ length: 500 }, (_, index) => worker(index + 1, rankOf(index + 1)));
  const screen = await openLeaderboard(everybody);
  // `exact` matters, as "Worker 10" would otherwise match "Worker 100" too.
  await expect.element(screen.getByText('Worker 10', { exact: true })).toBeInTheDocument();
  expect(screen.getByText('Worker 31', { exact: true }).query()).toBeNull();
  // Bringing the tenth person into view is what makes the next ones appear.
  screen.getByText('Worker 10', { exact: true }).element().scrollIntoView();
  await expect.element(screen.getByText('Worker 20', { exact: true })).toBeInTheDocument();
});
