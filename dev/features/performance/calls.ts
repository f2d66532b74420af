import type { CallGroup } from '../../host/hostCalls';

/** How the app opens these screens. The first call of a page is the one it opens with. */
export const performanceCalls: CallGroup[] = [
  { title: 'Performance', page: 'employee_performance', calls: ['renderEPRMobile("engagement-2")'] },
];
