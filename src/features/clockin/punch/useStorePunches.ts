import { useAppContext } from '../../../core/session/AppContext';
import { useStoreDispatch } from '../../../core/store/hooks';
import type { ClockRecord } from '../../timekeeping/shared/clockRecords';
import { clocksAddRecords, selectClocks } from '../state/clocksSlice';
import { selectConsents } from '../state/consentsSlice';
import { selectMealWaiver } from '../state/mealWaiverSlice';
import { selectQuestionnaire } from '../state/questionnaireSlice';
import { sendPunches } from './sendPunches';

/** Sends punches that belong together, with all that the worker has answered on the way, and adds them to the day. */
export function useStorePunches() {
  const clients = useAppContext();
  const dispatch = useStoreDispatch();
  return (punches: ClockRecord[], cashTipAmount?: number) => {
    // The last answer may be newer than what the screen was drawn with.
    const state = dispatch((_, getState) => getState());
    const { waiverType } = selectMealWaiver(state);
    const sent = {
      workerId: selectClocks(state).worker.workerId ?? '',
      punches: punches.map((punch, index) => (index ? punch : { ...punch, waiverType, cashTipAmount })),
      last: selectClocks(state).records.at(-1),
      given: {
        consents: selectConsents(state).consents,
        survey: selectQuestionnaire(state).submission?.record,
      },
      sentAt: Date.now(),
    };
    return sendPunches(clients, sent, (stored) => dispatch(clocksAddRecords({ records: stored })));
  };
}
