import { useRef, useState } from 'react';
import { dispatchIntegrationEvent } from '../../../core/bridge/bridge';
import { INTEGRATION_EVENTS } from '../../../core/bridge/integrationEvents';
import { useOneAtATime } from '../../../core/platform/useOneAtATime';
import { sendOnce } from '../../../core/rest/sendOnce';
import { useAppContext, useCurrentProfile } from '../../../core/session/AppContext';
import type { AppCallError } from '../../../core/store/appBaseQuery';
import { useStoreDispatch, useStoreSelector } from '../../../core/store/hooks';
import { useTexts } from '../../../i18n/useTexts';
import { useSnackbarMessage } from '../../../ui/feedback/useSnackbarMessage';
import {
  type EditedClock,
  useReaggregateTimesheetsMutation,
  useSaveClocksMutation,
} from '../api/clocksV2Api';
import { type Day, fetchTimesheetDay } from '../api/dayCalls';
import { type ClockRow, selectClocksV2, setReadOnly } from '../state/clocksV2Slice';
import { isGeneratedClock, readClockRows, spreadSegments } from './clockRows';
import { findChangedClocks, recognizeClocks } from './findChangedClocks';
import type { ClockRows } from './useClockRows';

/**
 * Saves the day and has its hours counted anew. The host hears when that has ended, well or not. After a failure the rows
 * stay as they are, and a message says so.
 */
export function useSaveDay(clocks: ClockRows) {
  const { setDay } = clocks;
  const { t } = useTexts('component');
  const dispatch = useStoreDispatch();
  const { timesheetDate, timesheetId } = useStoreSelector(selectClocksV2);
  const storeClocks = useStoreClocks(clocks);
  const showMessage = useSnackbarMessage();
  const [isSaving, setIsSaving] = useState(false);

  const save = useOneAtATime(async () => {
    if (!timesheetDate) return;
    setIsSaving(true);
    const date = { year: timesheetDate.year(), dayOfTheYear: timesheetDate.dayOfYear() };
    try {
      await storeClocks(date);
      if (!timesheetId) {
        // Nothing tells the ids of these clocks: changed here, they would be stored a second time.
        setDay(({ rows }) => {
          const storedRows = rows.filter(({ deleted }) => !deleted);
          return { rows: storedRows, initialRows: storedRows };
        });
        dispatch(setReadOnly(true));
      }
    } catch (error) {
      const reason = (error as Partial<AppCallError>).data?.errorMessage;
      showMessage('error', reason || t('tvTemplateExternalAttributes.something-went-wrong-while-saving'));
    }
    setIsSaving(false);
    dispatchIntegrationEvent(INTEGRATION_EVENTS.dayClocks.saved);
  });

  return { save, isSaving };
}

/**
 * Sends what has changed, and has the hours counted. When that has failed half-way, it finds out first which of the new
 * clocks the server has.
 */
function useStoreClocks({ workerId, day, setDay }: ClockRows) {
  const { quietApi } = useAppContext();
  const initiatorId = useCurrentProfile()?.workerId;
  const [saveClocks] = useSaveClocksMutation();
  const [reaggregate] = useReaggregateTimesheetsMutation();
  const lastSent = useRef<ClockRow[]>([]);

  return (date: Day) => {
    let changed = findChangedClocks(day);

    async function send() {
      lastSent.current = changed;
      const clocks = changed.map((row) => ({
        ...row,
        clockInRecordId: isGeneratedClock(row) ? undefined : row.clockInRecordId,
        initiatorId,
        workerId,
      }));
      await saveClocks({ clocks: clocks as EditedClock[], ...date }).unwrap();
      const { error } = await reaggregate({ workerId, ...date });
      // Whatever the server says to that, it has the clocks: the next try must not store them again.
      if (error) throw new Error('The hours are not counted yet');
    }

    async function findArrived() {
      const { clockIns } = await fetchTimesheetDay(quietApi, workerId, date);
      const recognized = recognizeClocks(day, lastSent.current, spreadSegments(readClockRows(clockIns)));
      setDay(recognized);
      changed = findChangedClocks(recognized);
      // Even if nothing is left to store, the hours have to be counted.
      return undefined;
    }

    // Whatever has been changed since, the question is what arrived of this day.
    return sendOnce({ clocksOf: workerId, ...date }, send, findArrived);
  };
}
