import type { CallGroup } from '../../host/hostCalls';

/** How the app opens this screen. */
export const timeOffCalls: CallGroup[] = [
  { title: 'Time off', page: 'mobile-time-off', calls: ['renderMobileTimeOff()'] },
];
