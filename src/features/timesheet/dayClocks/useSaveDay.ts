import { useRef, useState } from 'react';
import { dispatchIntegrationEvent } from '../../../core/bridge/bridge';
import { INTEGRATION_EVENTS } from '../../../core/bridge/integrationEvents';
import { useOneAtATime } from '../../../core/platform/useOneAtATime';
import { isUnsettled, sendOnce } from '../../../core/rest/sendOnce';
import { useKeepFresh } from '../../../core/rest/useKeepFresh';
import { useAppContext, useCurrentProfile } from '../../../core/session/AppContext';
import { describeRefusal } from '../../../core/session/describeRefusal';
import { useStoreDispatch, useStoreSelector } from '../../../core/store/hooks';
import { useTexts } from '../../../i18n/useTexts';
import { useSnackbarMessage } from '../../../ui/feedback/useSnackbarMessage';
import {
  type EditedClock,
  useReaggregateTimesheetsMutation,
  useSaveClocksMutation,
} from '../api/clocksV2Api';
import { type Day, fetchTimesheetClocks, fetchTimesheetDay } from '../api/dayCalls';
import { type ClockRow, selectClocksV2, setReadOnly } from '../state/clocksV2Slice';
import { isGeneratedClock, readClockRows, spreadSegments } from './clockRows';
import { findChangedClocks, recognizeClocks } from './findChangedClocks';
import { meetOthersChanges } from './meetOthersChanges';
import type { ClockRows } from './useClockRows';

/**
 * Saves the day and has its hours counted anew. The host hears when that has ended, well or not. After a failure the
 * rows stay as they are, and a message says so.
 */
export function useSaveDay(clocks: ClockRows) {
  const { setDay, isDirty } = clocks;
  const dispatch = useStoreDispatch();
  const { t } = useTexts('ta');
  const { timesheetDate, timesheetId, readOnly } = useStoreSelector(selectClocksV2);
  const { storeClocks, meetOthers, mayHaveArrived, showStored } = useStoreClocks(clocks);
  const showMessage = useSnackbarMessage();
  const [isSaving, setIsSaving] = useState(false);
  const wasRefused = useRef(false);

  const date = timesheetDate && { year: timesheetDate.year(), dayOfTheYear: timesheetDate.dayOfYear() };

  // Somebody who only looks gets the whole day anew.
  useKeepFresh(async () => date && !readOnly && meetOthers(date));

  async function store(day: Day) {
    await storeClocks(day);
    wasRefused.current = false;
    if (timesheetId) return;
    // Nothing tells the ids of the clocks just stored: changed here, they would be stored a second time.
    setDay(({ rows }) => {
      const storedRows = rows.filter(({ deleted }) => !deleted);
      return { rows: storedRows, initialRows: storedRows };
    });
    dispatch(setReadOnly(true));
  }

  const save = useOneAtATime(async () => {
    if (!date) return;
    setIsSaving(true);
    try {
      // Together with a clock-out of the worker's own, one that is added here would make two.
      if (isDirty && (await meetOthers(date))) showMessage('error', t('clocks-have-changed'));
      else await store(date);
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
  const { timesheetId } = useStoreSelector(selectClocksV2);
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

  /** As the editor has loaded them: a timesheet may lack clocks whose hours aren't counted yet. */
  async function fetchSeen(date: Day) {
    if (!timesheetId) return fetchStored(date);
    return spreadSegments(readClockRows(await fetchTimesheetClocks(quietApi, timesheetId)));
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
    /** Shows what others have changed in the day since it was loaded, beside the edits. Tells whether there was anything. */
    async meetOthers(date: Day) {
      const isSettled = () => !mayHaveArrived(date);
      const stored = isSettled() && (await fetchSeen(date));
      // Of clocks that are being stored, nobody can tell yet whose they are.
      if (!stored || !isSettled()) return false;
      setDay((current) => meetOthersChanges(current, stored));
      return meetOthersChanges(day, stored) !== day;
    },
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
