/*
 * Describes the time-off page's single host call as a group.
 */
import type { CallGroup } from '../../host/hostCalls';

export const timeOffCalls: CallGroup[] = [
  { title: 'Time off', page: 'mobile-time-off', calls: ['renderMobileTimeOff()'] },
];
