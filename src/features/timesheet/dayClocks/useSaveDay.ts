import { useRef, useState } from 'react';
import { dispatchIntegrationEvent } from '../../../core/bridge/bridge';
import { INTEGRATION_EVENTS } from '../../../core/bridge/integrationEvents';
import { useOneAtATime } from '../../../core/platform/useOneAtATime';
import { isRefusal } from '../../../core/rest/createApiClient';
import { useAppContext, useCurrentProfile } from '../../../core/session/AppContext';
import type { AppCallError } from '../../../core/store/appBaseQuery';
import { useStoreDispatch, useStoreSelector } from '../../../core/store/hooks';
import { useTexts } from '../../../i18n/useTexts';
import { useSnackbarMessage } from '../../../ui/feedback/useSnackbarMessage';
import {
  type EditedClock,
  type TimesheetRecord,
  useReaggregateTimesheetsMutation,
  useSaveClocksMutation,
} from '../api/clocksV2Api';
import { type ClockRow, setReadOnly } from '../state/clocksV2Slice';
import { isGeneratedClock, readClockRows } from './clockRows';
import { dropArrivedClocks, findChangedClocks } from './findChangedClocks';
import type { ClockRows } from './useClockRows';

/**
 * Saves the day and has its hours counted anew. The host hears when that has ended, well or not. After a failure the rows
 * stay as they are, and a message says so.
 */
export function useSaveDay({ workerId, settle }: ClockRows) {
  const { t } = useTexts('component');
  const dispatch = useStoreDispatch();
  const { timesheetDate, timesheetId } = useStoreSelector(({ clocksV2 }) => clocksV2);
  const storeClocks = useStoreClocks(workerId);
  const [reaggregate] = useReaggregateTimesheetsMutation();
  const showMessage = useSnackbarMessage();
  const [isSaving, setIsSaving] = useState(false);

  const save = useOneAtATime(async (rows: ClockRow[], initialRows: ClockRow[]) => {
    if (!timesheetDate) return;
    setIsSaving(true);
    const day = { year: timesheetDate.year(), dayOfTheYear: timesheetDate.dayOfYear() };
    try {
      await storeClocks(rows, initialRows, day);
      if (!timesheetId) {
        // Nothing tells the ids of these clocks: changed here, they would be stored a second time.
        settle();
        dispatch(setReadOnly(true));
      }
      // The clocks are stored: that their hours aren't counted yet is another matter.
      await reaggregate({ workerId, ...day })
        .unwrap()
        .catch(() => showMessage('error'));
    } catch (error) {
      const reason = (error as Partial<AppCallError>).data?.errorMessage;
      showMessage('error', reason || t('tvTemplateExternalAttributes.something-went-wrong-while-saving'));
    }
    setIsSaving(false);
    dispatchIntegrationEvent(INTEGRATION_EVENTS.dayClocks.saved);
  });

  return { save, isSaving };
}

/** Sends what has changed. After a call without a clear answer it asks first which new clocks have arrived. */
function useStoreClocks(workerId: string) {
  const { quietApi } = useAppContext();
  const initiatorId = useCurrentProfile()?.workerId;
  const { timesheetId } = useStoreSelector(({ clocksV2 }) => clocksV2);
  const [saveClocks] = useSaveClocksMutation();
  const isUnsettled = useRef(false);

  return async (rows: ClockRow[], initialRows: ClockRow[], day: { year: number; dayOfTheYear: number }) => {
    let changed = findChangedClocks(rows, initialRows);
    if (isUnsettled.current && timesheetId) {
      const path = `ta/timesheets/${encodeURIComponent(timesheetId)}`;
      const { record } = await quietApi.get<{ record: TimesheetRecord }>(path);
      changed = dropArrivedClocks(changed, initialRows, readClockRows(record.clockIns));
    }
    const clocks = changed.map((row) => ({
      ...row,
      clockInRecordId: isGeneratedClock(row) ? undefined : row.clockInRecordId,
      initiatorId,
      workerId,
    }));
    const { error } = await saveClocks({ clocks: clocks as EditedClock[], ...day });
    isUnsettled.current = Boolean(error) && !isRefusal(error);
    if (error) throw error;
  };
}
