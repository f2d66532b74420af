import { useCallback, useState } from 'react';
import { dispatchIntegrationEvent } from '../../../core/bridge/bridge';
import { INTEGRATION_EVENTS } from '../../../core/bridge/integrationEvents';
import { useIntegrationEvent } from '../../../core/bridge/useIntegrationEvent';
import { useAppContext } from '../../../core/session/AppContext';
import { useDraft } from '../../../ui/forms/useDraft';
import { postTimesheetComment } from '../api/dayCalls';

export type TimesheetNote = ReturnType<typeof useTimesheetNote>;

/** A note to the timesheet of a day. Its text stays until the server has it, also while the sheet is closed. */
export function useTimesheetNote(day: string) {
  const { api } = useAppContext();
  const [draft, keepDraft] = useDraft<string>(`note ${day}`);
  const [text, setText] = useState(draft ?? '');
  const write = (changed: string) => {
    setText(changed);
    keepDraft(changed || undefined);
  };
  const [isSending, setIsSending] = useState(false);
  const [hasFailed, setHasFailed] = useState(false);

  const hasText = text !== '';
  const tellWhetherDirty = useCallback(
    () => dispatchIntegrationEvent(INTEGRATION_EVENTS.global.unmount, hasText),
    [hasText],
  );
  useIntegrationEvent(INTEGRATION_EVENTS.global.unmountIfCan, tellWhetherDirty);

  /** Tells whether the server has the note. */
  async function send(timesheetId: string) {
    setIsSending(true);
    setHasFailed(false);
    try {
      await postTimesheetComment(api, timesheetId, text);
      write('');
      return true;
    } catch {
      setHasFailed(true);
      return false;
    } finally {
      setIsSending(false);
    }
  }

  return { text, write, isSending, hasFailed, send };
}
