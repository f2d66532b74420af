/*
 * Describes the performance page's single host call as a group.
 */
import type { CallGroup } from '../../host/hostCalls';

export const performanceCalls: CallGroup[] = [
  { title: 'Performance', page: 'employee_performance', calls: ['renderEPRMobile("engagement-2")'] },
];
