/*
 * Checks that screens ask the server again when someone comes back after a while, and that the old
 * data stays in view until the answer is there. Each row names a screen, the path that it reads
 * and a reply built around one figure that the screen prints. The test changes the figure, holds
 * the second reply back and looks at the page before and after letting it go.
 */
import { HttpResponse } from 'msw';
import type { ReactNode } from 'react';
import { expect, test } from 'vitest';
import { comeBackAfter } from '../../dev/api/comeBackAfter';
import { holdBack } from '../../dev/api/holdBack';
import { renderInApp } from '../../dev/api/renderInApp';
import { rest } from '../../dev/api/rest';
import { allAnswered } from '../../dev/api/testApi';
import { NotificationsCenter } from '../features/account/notificationsCenter/NotificationsCenter';
import { SecurityCenter } from '../features/account/securityCenter/SecurityCenter';
import { ModerationPage } from '../features/feed/moderation/ModerationPage';
import { Feed } from '../features/feed/screen/Feed';
import { MobileEPR } from '../features/performance/root/MobileEPR';
import { MobileTimeOff } from '../features/timeOff/screen/MobileTimeOff';
import { MobileTimesheetDay } from '../features/timesheet/day/MobileTimesheetDay';
import { DayClocks } from '../features/timesheet/dayClocks/DayClocks';
import { MobileTimesheet } from '../features/timesheet/payPeriod/MobileTimesheet';

interface Row {
  what: string;
  ui: ReactNode;
  path: string;
  /**
   * Builds the whole reply. The figure has to end up as visible text, since the test finds it by
   * that.
   */
  answer: (figure: number) => object;
}

/**
 * One page with one record, for the replies that come in pages.
 */
const _metadata = { page: 0, pageCount: 1, total: 1 };

test.each<Row>([
  {
    what: 'posts',
    ui: <Feed />,
    path: 'v1/newsfeed',
    answer: (figure) => ({ _metadata, records: [{ objectId: 'post', title: String(figure) }] }),
  },
  {
    what: 'scores',
    ui: <MobileEPR />,
    path: 'employee/score/card/for/user',
    answer: (totalScore) => ({ record: { totalScore } }),
  },
  {
    what: 'requests for time off',
    ui: <MobileTimeOff />,
    path: 'worker/:id/timeOffRequest',
    answer: (figure) => ({ records: [{ objectId: 'request', timeOffReasonType: { name: String(figure) } }] }),
  },
  {
    what: 'hours of a pay period',
    ui: <MobileTimesheet />,
    path: 'ta/timesheets/me',
    answer: (totalHours) => ({
      _metadata,
      records: [{ totalHours, timesheets: [{ year: 2026, dayOfTheYear: 365 }] }],
    }),
  },
  {
    what: 'hours of a day',
    ui: <MobileTimesheetDay year={2026} dayOfTheYear={365} />,
    path: 'ta/timesheets/timeClock/:id',
    answer: (hoursWorked) => ({ record: { hoursWorked } }),
  },
  {
    what: 'clocks of a day',
    ui: <DayClocks readOnly timesheetId="day" year={2026} dayOfYear={365} />,
    path: 'ta/timesheets/:id',
    // The figure goes in as the name of the place of the only clock-in, which gives the test a
    // text to look for.
    answer: (figure) => {
      const clock = { clockInRecordId: 'clock', clockType: 'ShiftBegin', clockTime: 1_767_000_000_000 };
      return {
        record: { clockIns: [{ in: { ...clock, clockInLocationName: String(figure) } }], shifts: [] },
      };
    },
  },
  {
    what: 'devices',
    ui: <SecurityCenter />,
    path: 'user/trustedDevices',
    answer: (figure) => ({
      record: { devices: [{ deviceId: 'phone', deviceType: String(figure) }] },
    }),
  },
  {
    what: 'types of notification',
    ui: <NotificationsCenter />,
    path: 'communicationcenter/jobtypes/',
    answer: (figure) => ({ records: [{ value: 'one', label: String(figure), isEmailEnabled: true }] }),
  },
  {
    what: 'reports',
    ui: <ModerationPage />,
    path: 'v1/moderation/reports/search',
    answer: (figure) => ({
      _metadata,
      records: [
        {
          messageId: 'post',
          type: 'Post',
          status: 'Open',
          item: { author: { displayName: String(figure) } },
        },
      ],
    }),
  },
])(
  'whoever looks again later finds the new $what, and the old ones until then',
  async ({ ui, path, answer }) => {
    // The handler below reads this anew for each request, so changing it to 202 is enough to
    // change the next reply.
    let figure = 101;
    const { screen, api } = await renderInApp(ui, 'luis', {}, (server) =>
      server.override(rest.get(path, () => HttpResponse.json(answer(figure)))),
    );
    // Looks for the figure of the moment: 101 at first, 202 after the change. A screen may show it
    // more than once, hence `first()`.
    const find = () => screen.getByText(String(figure)).first();
    await expect.element(find()).toBeVisible();
    // Lets the first round of requests end, so that one seen under way later can only come from
    // the return.
    await allAnswered(api);
    // Keeps the element itself, because `find()` looks for 202 from the next line on.
    const old = find().element();
    figure = 202;
    const { held, release } = holdBack();
    api.wait = () => held;
    comeBackAfter(3_600_000);
    // Until a request is under way, the old figure would be visible anyway and the next check
    // would prove nothing.
    await expect.poll(() => api.underWay).toBeGreaterThan(0);
    // This is false for an element that has left the page, too, so a screen that falls back to a
    // loading sign fails here.
    expect(old.checkVisibility()).toBe(true);
    release();
    await expect.element(find()).toBeVisible();
  },
);
