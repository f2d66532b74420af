import { useCallback, useState } from 'react';
import { dispatchIntegrationEvent } from '../../../core/bridge/bridge';
import { INTEGRATION_EVENTS } from '../../../core/bridge/integrationEvents';
import { useIntegrationEvent } from '../../../core/bridge/useIntegrationEvent';
import { moment } from '../../../core/dates/moment';
import { isNoConnection } from '../../../core/rest/createApiClient';
import { readReason } from '../../../core/rest/readReason';
import { sendOnce } from '../../../core/rest/sendOnce';
import { useAppContext } from '../../../core/session/AppContext';
import { CONNECTION_LOST } from '../../../core/session/appErrors';
import { i18n } from '../../../i18n/i18n';
import { useDraft } from '../../../ui/forms/useDraft';
import { type Day, fetchTimesheetDay, postTimesheetComment } from '../api/dayCalls';
import type { HistoryData, HistoryEvent } from '../api/historyRecords';

export type TimesheetNote = ReturnType<typeof useTimesheetNote>;

/**
 * A note to the timesheet of a day. Its text stays until the server has it, also while the sheet is closed. `workerId` says
 * whose day it is.
 */
export function useTimesheetNote(workerId = '', date: Day) {
  const { api, quietApi } = useAppContext();
  const [draft, keepDraft] = useDraft(`note ${[workerId, date.year, date.dayOfTheYear]}`, '');
  const [text, setText] = useState(draft ?? '');
  const write = (changed: string) => {
    setText(changed);
    keepDraft(changed || undefined);
  };
  const [isSending, setIsSending] = useState(false);
  const [failure, setFailure] = useState<string>();

  const hasText = text !== '';
  const tellWhetherDirty = useCallback(
    () => dispatchIntegrationEvent(INTEGRATION_EVENTS.global.unmount, hasText),
    [hasText],
  );
  useIntegrationEvent(INTEGRATION_EVENTS.global.unmountIfCan, tellWhetherDirty);

  /** Tells whether the server has the note. */
  async function send(timesheetId: string) {
    setIsSending(true);
    setFailure(undefined);
    try {
      await sendOnce(
        { noteTo: timesheetId, text },
        () => postTimesheetComment(api, timesheetId, text),
        async (earliest, countBefore) => {
          const { history } = await fetchTimesheetDay(quietApi, workerId, date);
          return history.filter((event) => isNote(event, text, earliest))[countBefore];
        },
      );
      write('');
      return true;
    } catch (error) {
      const textKey = isNoConnection(error) ? CONNECTION_LOST : 'global:something-went-wrong';
      setFailure(readReason(error) || i18n.t(textKey));
      return false;
    } finally {
      setIsSending(false);
    }
  }

  return { text, write, isSending, failure, send };
}

/** Whether it is this note. The same may have been written days ago, about the same hours. */
const isNote = ({ type, data, actionDate }: HistoryEvent, text: string, earliest: number) =>
  type === 'NOTE' &&
  (data as HistoryData)?.note?.trim() === text.trim() &&
  moment.utc(actionDate).valueOf() > earliest;
