import { useRef, useState } from 'react';
import { dispatchIntegrationEvent } from '../../../core/bridge/bridge';
import { INTEGRATION_EVENTS } from '../../../core/bridge/integrationEvents';
import { useOneAtATime } from '../../../core/platform/useOneAtATime';
import { isUnsettled, sendOnce } from '../../../core/rest/sendOnce';
import { useAppContext, useCurrentProfile } from '../../../core/session/AppContext';
import { describeRefusal } from '../../../core/session/describeRefusal';
import { useStoreDispatch, useStoreSelector } from '../../../core/store/hooks';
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
 * Saves the day and has its hours counted anew. The host hears when that has ended, well or not. After a failure the
 * rows stay as they are, and a message says so.
 */
export function useSaveDay(clocks: ClockRows) {
  const { setDay } = clocks;
  const dispatch = useStoreDispatch();
  const { timesheetDate, timesheetId } = useStoreSelector(selectClocksV2);
  const { storeClocks, mayHaveArrived, showStored } = useStoreClocks(clocks);
  const showMessage = useSnackbarMessage();
  const [isSaving, setIsSaving] = useState(false);
  const wasRefused = useRef(false);

  const date = timesheetDate && { year: timesheetDate.year(), dayOfTheYear: timesheetDate.dayOfYear() };

  const save = useOneAtATime(async () => {
    if (!date) return;
    setIsSaving(true);
    try {
      await storeClocks(date);
      wasRefused.current = false;
      if (!timesheetId) {
        // Nothing tells the ids of the clocks just stored: changed here, they would be stored a second time.
        setDay(({ rows }) => {
          const storedRows = rows.filter(({ deleted }) => !deleted);
          return { rows: storedRows, initialRows: storedRows };
        });
        dispatch(setReadOnly(true));
      }
    } catch (error) {
      wasRefused.current = !mayHaveArrived(date);
      const standardKey = 'component:tvTemplateExternalAttributes.something-went-wrong-while-saving';
      showMessage('error', describeRefusal(error, standardKey));
    }
    setIsSaving(false);
    dispatchIntegrationEvent(INTEGRATION_EVENTS.dayClocks.saved);
  });

  /**
   * Drops all edits. After a save that failed, the server may have another day than the one before the edits: part of
   * what was sent, or what somebody else has changed meanwhile. People are paid by that day, so it has to show.
   */
  const cancel = useOneAtATime(async () => {
    clocks.reset();
    if (!date || isSaving || !(wasRefused.current || mayHaveArrived(date))) return;
    setIsSaving(true);
    try {
      await showStored(date);
      wasRefused.current = false;
    } catch {
      showMessage('error');
    }
    setIsSaving(false);
  });

  return { save, cancel, isSaving };
}

/**
 * Sends what has changed, and has the hours counted. After a failure half-way, the next try first finds out which of
 * the new clocks the server has.
 */
function useStoreClocks({ workerId, day, setDay }: ClockRows) {
  const { quietApi } = useAppContext();
  const initiatorId = useCurrentProfile()?.workerId;
  const [saveClocks] = useSaveClocksMutation();
  const [reaggregate] = useReaggregateTimesheetsMutation();
  const lastSent = useRef<ClockRow[]>([]);

  const describe = ({ year, dayOfTheYear }: Day) => ({
    name: `clocks of ${workerId} on ${dayOfTheYear}/${year}`,
    sent: undefined,
    noteBefore: () => undefined,
  });

  const mayHaveArrived = (date: Day) => isUnsettled(describe(date).name);

  async function countHours(date: Day) {
    const { error } = await reaggregate({ workerId, ...date });
    // An error of our own, even where the server has refused: a refusal would mean that it lacks the clocks, too, and
    // the next try would store them again.
    if (error) throw new Error('The hours are not counted yet');
  }

  async function fetchStored(date: Day) {
    const { clockIns } = await fetchTimesheetDay(quietApi, workerId, date);
    return spreadSegments(readClockRows(clockIns));
  }

  function storeClocks(date: Day) {
    let changed = findChangedClocks(day);

    async function send() {
      lastSent.current = changed;
      const clocks = changed.map((row) => ({
        ...row,
        clockInRecordId: isGeneratedClock(row) ? undefined : row.clockInRecordId,
        // The clock-in sends null, too, where nobody chooses a role.
        workerRole: row.workerRole ?? null,
        initiatorId,
        workerId,
      }));
      await saveClocks({ clocks: clocks as EditedClock[], ...date }).unwrap();
      await countHours(date);
    }

    async function findArrived() {
      const recognized = recognizeClocks(day, lastSent.current, await fetchStored(date));
      setDay(recognized);
      changed = findChangedClocks(recognized);
      // Never an answer: even if no clock is left to store, `send` has to have the hours counted.
      return undefined;
    }

    // All tries for this day count as the same, whatever has been changed between them.
    return sendOnce({ ...describe(date), send, findArrived });
  }

  return {
    storeClocks,
    mayHaveArrived,
    async showStored(date: Day) {
      const show = async () => {
        const rows = await fetchStored(date);
        setDay({ initialRows: rows, rows });
        return undefined;
      };
      // The hours of clocks that have arrived may not be counted yet.
      if (mayHaveArrived(date)) {
        await sendOnce({ ...describe(date), send: () => countHours(date), findArrived: show });
      } else await show();
    },
  };
}
