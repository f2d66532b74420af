/*
 * Lists the clock-in calls as ready-made strings: first those that render on a named page, then
 * those that update a clock-in already open, with sample coordinates.
 */
import type { CallGroup } from '../../host/hostCalls';

export const clockinCalls: CallGroup[] = [
  {
    title: 'Clock-in',
    page: 'mobile_clocking_widget',
    calls: [
      'mobileClockInStatusRender()',
      'mobileClockInConfirmationRender("ShiftBegin", null)',
      'mobileCommonAccessRequestRender("location")',
    ],
  },
  {
    title: '… the open clock-in',
    calls: [
      'mobileClockInStatusReload()',
      'mobileClockInConfirmationSetCurrentPosition(42.3601, -71.0589, 20)',
      'mobileClockInConfirmationSetLocationEnabled(true, 42.3601, -71.0589, 20)',
    ],
  },
];
