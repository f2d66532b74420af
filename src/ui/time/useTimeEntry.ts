import { type KeyboardEvent, useEffect, useEffectEvent, useState } from 'react';
import { MINUTES_PER_DAY } from '../../core/dates/minutesOfDay';
import { formatTimeEntry } from './formatTimeEntry';
import { parseTime } from './parseTime';

/** After a pause of this length the text is read: somebody has finished typing, or is thinking. */
export const PAUSE_MS = 2000;

/** Minutes since midnight, or an empty text. */
export type TimeValue = number | '';

/** What has been typed. */
interface Draft {
  text: string;
  /** The field's value when the text was typed, or read. Once the field has another one, the draft is out of date. */
  over: TimeValue;
  isRead?: boolean;
  isWrong?: boolean;
}

/**
 * The text of a time field: typed freely, read when the typing pauses or ends. `report` gives back what the value
 * becomes.
 */
export function useTimeEntry(value: TimeValue, step: number, report: (value: TimeValue) => TimeValue) {
  const [latestDraft, setDraft] = useState<Draft>();
  const draft = latestDraft?.over === value ? latestDraft : undefined;

  const readDraft = (hasFinished: boolean) => {
    if (!draft) return;
    const minutes = parseTime(draft.text, step);
    const isWrong = minutes < 0 && draft.text.trim() !== '';
    if (minutes >= 0) {
      const over = draft.isRead ? value : report(minutes);
      // While somebody is in the field, the text stays as it is: they may go on typing.
      setDraft(hasFinished ? undefined : { ...draft, over, isRead: true });
    } else if (hasFinished) {
      // The text stays for somebody to mend, over the empty value that the form now holds.
      setDraft({ text: draft.text, over: report(''), isWrong });
    } else if (isWrong) {
      setDraft({ ...draft, isWrong });
    }
  };

  const readAfterPause = useEffectEvent(() => readDraft(false));
  useEffect(() => {
    if (!latestDraft || latestDraft.isWrong || latestDraft.isRead) return;
    const timer = setTimeout(readAfterPause, PAUSE_MS);
    return () => clearTimeout(timer);
  }, [latestDraft]);

  const moveBy = (minutes: number) => {
    if (typeof value === 'number') report((value + minutes + MINUTES_PER_DAY) % MINUTES_PER_DAY);
  };

  return {
    text: draft?.text ?? (typeof value === 'number' ? formatTimeEntry(value) : ''),
    isWrong: draft?.isWrong ?? false,
    type: (text: string) => setDraft({ text, over: value }),
    finish: () => readDraft(true),
    pressKey(event: KeyboardEvent) {
      if (event.key === 'Enter') readDraft(true);
      if (event.key !== 'ArrowUp' && event.key !== 'ArrowDown') return;
      event.preventDefault();
      moveBy(event.key === 'ArrowUp' ? step : -step);
    },
  };
}
