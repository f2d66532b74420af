import type { EmployeeCardAction } from '../../core/vocabulary/EmployeeCardAction';
import type { CardWorker } from './api/employeeCardApi';

declare module '../../core/bridge/integrationEvents' {
  interface EventDetails {
    'employeeCard:openModal': {
      worker: CardWorker;
      type: Exclude<`${EmployeeCardAction}`, 'timesheet'>;
      /** Only for a schedule: when its week begins, as a text in UTC. */
      startOfWeek?: string;
    };
    'employeeCard:viewTimesheet': { worker: CardWorker; type: `${EmployeeCardAction.ViewTimesheet}` };
    'schedule:viewProfile': { worker: CardWorker };
  }
}
