import { useCallback, useState } from 'react';
import { dispatchIntegrationEvent } from '../../../core/bridge/bridge';
import { INTEGRATION_EVENTS } from '../../../core/bridge/integrationEvents';
import { useIntegrationEvent } from '../../../core/bridge/useIntegrationEvent';
import { moment } from '../../../core/dates/moment';
import { sendOnce } from '../../../core/rest/sendOnce';
import { useAppContext, useCurrentProfile } from '../../../core/session/AppContext';
import { describeRefusal } from '../../../core/session/describeRefusal';
import { useDraft } from '../../../ui/forms/useDraft';
import { type Day, fetchTimesheetDay, postTimesheetComment } from '../api/dayCalls';
import type { HistoryData, HistoryEvent } from '../api/historyRecords';

export type TimesheetNote = ReturnType<typeof useTimesheetNote>;

/**
 * A note to the timesheet of a day. Its text stays until the server has it, also while the sheet is closed. `workerId`
 * says whose day it is, and `history` what is known to have happened to it.
 */
export function useTimesheetNote(workerId = '', date: Day, history: HistoryEvent[] = []) {
  const { api, quietApi } = useAppContext();
  const memberId = useCurrentProfile()?.memberId;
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
      await sendOnce({
        name: `note of ${memberId} to ${timesheetId}`,
        sent: text,
        // A note that the server has can't be changed: a corrected text is a note of its own.
        isAgain: (earlier) => earlier === text,
        noteBefore: () => Math.max(0, ...history.map(readTime)),
        send: () => postTimesheetComment(api, timesheetId, text),
        async findArrived(_, newestBefore) {
          const day = await fetchTimesheetDay(quietApi, workerId, date);
          return day.history.find((event) => isNote(event, text) && readTime(event) > newestBefore);
        },
      });
      write('');
      return true;
    } catch (error) {
      setFailure(describeRefusal(error));
      return false;
    } finally {
      setIsSending(false);
    }
  }

  return { text, write, isSending, failure, send };
}

const isNote = ({ type, data }: HistoryEvent, text: string) =>
  type === 'NOTE' && (data as HistoryData)?.note?.trim() === text.trim();

const readTime = ({ actionDate }: HistoryEvent) => moment.utc(actionDate).valueOf() || 0;
