import { useIsShown } from '../../../core/platform/useIsShown';
import type { ApiErrorBody } from '../../../core/rest/apiRecords';
import { useAppContext } from '../../../core/session/AppContext';
import { useStoreDispatch } from '../../../core/store/hooks';
import type { ClockRecord } from '../../timekeeping/shared/clockRecords';
import { clocksAddRecords, selectClocks } from '../state/clocksSlice';
import { selectConsents } from '../state/consentsSlice';
import { selectMealWaiver } from '../state/mealWaiverSlice';
import { selectQuestionnaire } from '../state/questionnaireSlice';
import { sendFollowUps } from './followUps';
import { sendPunches } from './sendPunches';
import { forgetUnsettled, keepUntold } from './unsettledPunch';
import { WorkerError } from './WorkerError';

/**
 * Sends punches that belong together and adds them to the day. What the worker has answered on the way goes out with them.
 * Only the punches can fail, with the server's message for the worker. Gives those that count: an earlier try may have arrived.
 */
export function useStorePunches() {
  const app = useAppContext();
  const dispatch = useStoreDispatch();
  const isShown = useIsShown();
  return async ([first, ...others]: [ClockRecord, ...ClockRecord[]], { withAnswers = true } = {}) => {
    // The last answer may be newer than what the screen was drawn with.
    const state = dispatch((_, getState) => getState());
    const given = {
      consents: selectConsents(state).consents,
      survey: withAnswers ? selectQuestionnaire(state).submission?.record : undefined,
    };
    const sent = {
      workerId: first.workerId,
      punches: [{ ...first, waiverType: selectMealWaiver(state).waiverType }, ...others],
      last: selectClocks(state).records.at(-1),
      given,
    };
    const { records, punches } = await sendPunches(app, sent).catch(
      (error: Partial<ApiErrorBody> | WorkerError) => {
        throw error instanceof WorkerError ? error : new WorkerError(error.errorMessage);
      },
    );
    if (isShown()) forgetUnsettled();
    else keepUntold(sent);
    dispatch(clocksAddRecords({ records }));
    await sendFollowUps(app.quietApi, given, records[0]?.clockInRecordId ?? null);
    return punches;
  };
}
