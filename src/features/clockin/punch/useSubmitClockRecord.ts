import type { ApiErrorBody } from '../../../core/rest/apiRecords';
import { useAppContext } from '../../../core/session/AppContext';
import { useStoreDispatch, useStoreSelector } from '../../../core/store/hooks';
import type { ClockRecord, ClockType } from '../../timekeeping/shared/clockRecords';
import type { Position } from '../api/clockinCalls';
import { clocksAddRecords } from '../state/clocksReducer';
import { sendPunches } from './sendPunches';
import { useSubmit } from './useSubmit';
import { WorkerError } from './WorkerError';

/** What a screen knows of its punch before anybody confirms. */
export type PunchBase = Pick<
  ClockRecord,
  'clockInLocation' | 'workerId' | 'workerRole' | 'workerShiftId' | 'initiatorId'
>;

/** Stores one punch. It fails with the server's message for the worker, if there is one. */
export function useSubmitClockRecord(base: PunchBase) {
  const app = useAppContext();
  const dispatch = useStoreDispatch();
  const known = useStoreSelector(({ clocks }) => clocks.records);
  const { waiverType } = useStoreSelector(({ mealWaiver }) => mealWaiver);
  return useSubmit(
    async (clockType: ClockType, clockTime: number, position?: Position, cashTipAmount?: number) => {
      const punch = { clockType, clockTime, ...base, ...position, waiverType, cashTipAmount };
      const records = await sendPunches(app, [punch], known).catch((error: Partial<ApiErrorBody>) => {
        throw new WorkerError(error.errorMessage);
      });
      dispatch(clocksAddRecords(records));
      return records;
    },
  );
}
