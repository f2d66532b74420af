/*
 * Serves rewards, scores and ranks. Scores aren't stored: `listDays` derives the points of a day
 * from the date and the digits of the member id, `sumPoints` nets them over a span, and the ranks
 * and score cards build on these sums. Repeating a request therefore gives the same points until
 * another day begins. Spans are pairs of day texts, with both ends included.
 */
import { HttpResponse } from 'msw';
import type { DayScore, ScoreRank } from '../../../src/features/performance/api/rewardsRecords';
import { findCaller, type HandlerSet, rest } from '../../api/rest';
import type { Person } from '../../records/people';
import { addDays, toDate, toDay } from '../timesheet/workDays';

export const rewardsHandlers: HandlerSet = (records) => {
  const { people, rewards } = records;

  /** The best first. Those with as many points share a rank, and who has none has no rank. */
  function rankPeople(from: string, to: string): ScoreRank[] {
    // `map` makes a new array first, so sorting leaves the order of the shared people records
    // alone.
    const scored = people
      .map((person) => ({ person, totalScore: sumPoints(person, from, to) }))
      .sort((one, other) => other.totalScore - one.totalScore);
    // `findIndex` stops at the first person with the same total, which gives ties one rank and
    // skips the next: 40, 31, 31 and 12 points rank 1, 2, 2 and 4. A total of zero turns into null
    // for both score and rank.
    return scored.map(({ person, totalScore }) => ({
      workerId: person.memberId,
      firstName: person.firstName,
      lastName: person.lastName,
      pictureUrl: person.pictureUrl,
      totalScore: totalScore || null,
      rank: totalScore ? scored.findIndex((other) => other.totalScore === totalScore) + 1 : null,
    }));
  }

  // Adds the rank from the equally long span just before. It is null for somebody who had no
  // points then.
  function rankWithPast(from: string, to: string) {
    const before = findPeriodBefore(from, to);
    const past = rankPeople(before.from, before.to);
    return rankPeople(from, to).map((worker) => ({
      ...worker,
      prevAssessmentRank: past.find(({ workerId }) => workerId === worker.workerId)?.rank,
    }));
  }

  return [
    rest.get('employee/perfrewards/', () => HttpResponse.json({ record: rewards.config })),
    rest.get('employee/score/infraction/status', () =>
      HttpResponse.json({
        record: { isInfractionPointEnabled: rewards.config.isInfractionPointEnabled },
      }),
    ),
    rest.get('employee/perfrewards/texts', () => HttpResponse.json({ records: rewards.texts })),
    rest.get('employee/perfrewards/assessmentPeriods', () =>
      HttpResponse.json({ records: rewards.assessmentPeriods }),
    ),
    rest.get('employee/perfrewards/badgesSummary/:memberId', ({ request, params }) => {
      const { searchParams } = new URL(request.url);
      const day = toDate({
        year: Number(searchParams.get('year')),
        dayOfTheYear: Number(searchParams.get('dayOfYear')),
      });
      const text = day.toISOString().slice(0, 10);
      // Comparing texts works because both sides are YYYY-MM-DD. The first and last day belong to
      // the period.
      const period = rewards.assessmentPeriods.find(
        ({ startDate, endDate }) => startDate <= text && text <= endDate,
      );
      // On a day outside the known periods nobody is ranked: the points and rank become 0, and no
      // badge counts as won.
      const ranks = period ? rankPeople(period.startDate, period.endDate) : [];
      const { totalScore, rank } = ranks.find(({ workerId }) => workerId === params.memberId) ?? {};
      const points = totalScore ?? 0;
      // A threshold that is met exactly counts: 60 points win the badges for 30 and 60, while
      // those for 90 and 120 go to the second list. The null score and rank of somebody without
      // points are sent as 0.
      return HttpResponse.json({
        record: {
          assessmentPeriod: period,
          workerBadgeApiList: rewards.badges.filter(({ scoreNeeded }) => scoreNeeded <= points),
          rewardBadgesList: rewards.badges
            .filter(({ scoreNeeded }) => scoreNeeded > points)
            .map((badge) => ({ ...badge, badgeName: badge.name })),
          totalScore: points,
          rankingInAssessmentPeriod: rank ?? 0,
        },
      });
    }),
    rest.get('employee/score/card/for/user', ({ request }) => {
      const { from, to } = readDays(request);
      const caller = findCaller(records, request);
      const before = findPeriodBefore(from, to);
      const ranks = rankWithPast(from, to);
      const me = ranks.find(({ workerId }) => workerId === caller.memberId);
      // The same days underlie the rank's total, so `rewardsPoint` minus `infractionPoint` equals
      // `totalScore`, except that a zero total is null there.
      const days = listDays(caller, from, to);
      return HttpResponse.json({
        record: {
          ...me,
          rewardsPoint: days.reduce((sum, { rewards: points }) => sum + Number(points), 0),
          infractionPoint: days.reduce((sum, { infractions }) => sum + Number(infractions), 0),
          prevAssessmentTotalScore: sumPoints(caller, before.from, before.to),
          employeeScorecards: ranks,
        },
      });
    }),
    rest.get('employee/score/card/ranks', ({ request }) => {
      const { from, to } = readDays(request);
      return HttpResponse.json({ records: rankWithPast(from, to) });
    }),
    rest.get('employee/score/list', ({ request }) => {
      const { from, to } = readDays(request);
      return HttpResponse.json({
        record: { dayScoreList: listDays(findCaller(records, request), from, to) },
      });
    }),
    rest.get('employee/score/rules', () => HttpResponse.json({ records: [{ rules: rewards.rules }] })),
    rest.get('badge/queryBadge', () => HttpResponse.json({ badges: rewards.badges })),
    rest.get('badge/queryWorkerBadgeCount', () =>
      HttpResponse.json({
        records: [
          { badgeName: 'OnTime', securedCount: 3 },
          { badgeName: 'TeamPlayer', securedCount: 1 },
        ],
      }),
    ),
  ];
};

function readDays(request: Request) {
  const { searchParams } = new URL(request.url);
  return { from: searchParams.get('fromDate') ?? '', to: searchParams.get('toDate') ?? '' };
}

/**
 * Moves both ends back by the length of the span, so the result ends on the day before `from`.
 */
function findPeriodBefore(from: string, to: string) {
  const [start, end] = [new Date(from), new Date(to)];
  // Both ends count, hence the added one. From 1 to 28 May is a difference of 27 and a length of
  // 28 days, which gives 3 to 30 April.
  const days = Math.round((end.getTime() - start.getTime()) / 86_400_000) + 1;
  const toText = (date: Date) => addDays(date, -days).toISOString().slice(0, 10);
  return { from: toText(start), to: toText(end) };
}

/** The points of each day until today. Ben and Ada have just begun, and have none. */
function listDays({ memberId }: Person, from: string, to: string): DayScore[] {
  // Takes the digits of the id as a number: "member-2" gives 2.
  const seed = Number(memberId.replace(/\D/g, ''));
  const days: DayScore[] = [];
  // Stops at the present moment, so a running period lists fewer days than it has, and one in the
  // future lists none.
  for (
    let date = new Date(from);
    date <= new Date(to) && date.getTime() <= Date.now();
    date = addDays(date, 1)
  ) {
    // Days since 1 January 1970. A date without a time is read as midnight UTC, so this is a whole
    // number.
    const number = date.getTime() / 86_400_000;
    // Somebody is late every sixth day, and the seed shifts which day that is.
    const isLate = (number + seed) % 6 === 0;
    // A seed divisible by 9 gets no points of either kind; others earn 2 to 6 a day. For seed 2 on
    // day 20,002, the sum 20,004 divides by 6, so the person is late: rewards are 2 + 40,004 % 5 =
    // 6, infractions 3, and the day nets 3.
    days.push({
      ...toDay(date),
      rewards: seed % 9 ? 2 + ((number * (seed % 4)) % 5) : 0,
      infractions: seed % 9 && isLate ? 3 : 0,
      editReason: isLate && seed === 2 ? 'The bus was late, so only half the points count.' : undefined,
    });
  }
  return days;
}

/**
 * Infractions are subtracted, so a total can fall below zero.
 */
const sumPoints = (person: Person, from: string, to: string) =>
  listDays(person, from, to).reduce(
    (sum, { rewards, infractions }) => sum + Number(rewards) - Number(infractions),
    0,
  );
