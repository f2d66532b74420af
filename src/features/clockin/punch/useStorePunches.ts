import type { ApiErrorBody } from '../../../core/rest/apiRecords';
import { useAppContext } from '../../../core/session/AppContext';
import { useStoreDispatch, useStoreSelector } from '../../../core/store/hooks';
import type { ClockRecord } from '../../timekeeping/shared/clockRecords';
import { clocksAddRecords } from '../state/clocksReducer';
import { sendPunches } from './sendPunches';
import { WorkerError } from './WorkerError';

/** Sends punches that belong together and adds them to the day. It fails with the server's message for the worker. */
export function useStorePunches() {
  const app = useAppContext();
  const dispatch = useStoreDispatch();
  const known = useStoreSelector(({ clocks }) => clocks.records);
  return async (punches: ClockRecord[]) => {
    const records = await sendPunches(app, punches, known).catch((error: Partial<ApiErrorBody>) => {
      throw new WorkerError(error.errorMessage);
    });
    dispatch(clocksAddRecords(records));
    return records;
  };
}
