/*
 * Lists calls into the timesheet pages as plain strings, so the type checker does not see a
 * mistake in their arguments.
 */
import type { CallGroup } from '../../host/hostCalls';

/**
 * Day 61 of 2026 is 2 March, which matches the id timesheet-2026-03-02: change them together.
 */
export const timesheetCalls: CallGroup[] = [
  {
    title: 'Timesheets',
    page: 'mobile-timesheet',
    calls: [
      'mobileTimesheetRender("worker-2")',
      'mobileTimesheetDayRender(2026, 61, 60, "worker-2")',
      'renderDayClocks({"timesheetId":"timesheet-2026-03-02","dayOfYear":61,"year":2026})',
      'renderIntoContainer("#app", "DayClocks", {"timesheetId":"timesheet-2026-03-02","dayOfYear":61,"year":2026})',
      'renderScheduleShifts("worker-2")',
    ],
  },
  {
    title: 'Shift bidding',
    page: 'widget',
    calls: ['renderShiftBidding("list")', 'renderShiftBiddingNotification()'],
  },
  { title: '… the open timesheet', calls: ['mobileTimesheetReload()', 'mobileTimesheetDayReload()'] },
];
