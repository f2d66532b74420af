/*
 * Builds one line of a punch's history: who acted, what they did and when. Given a change, the
 * line takes the person, date and wording from it; without one it falls back on the event and its
 * data, so the same component serves the punch itself and each later change. The system gets a
 * short text that names nobody, while people go through `describeChange`.
 */
import { CheckMarkIcon } from '../../../ui/icons/CheckMarkIcon';
import { InitialsAvatar } from '../../../ui/people/InitialsAvatar';
import type { ClockChange, HistoryData, HistoryEvent } from '../api/historyRecords';
import { joinTexts } from './HistoryKind';
import { HistoryLine } from './HistoryLine';
import { isSystem, shortWorkerName } from './shortWorkerName';
import type { HistoryWriter } from './useHistoryWriter';

interface ClockChangeLineProps {
  event: HistoryEvent;
  data: HistoryData;
  /** Without one, the line is about the punch itself. */
  change?: ClockChange;
  /** "Clock-in" or another punch. */
  clockType: string;
  writer: HistoryWriter;
}

/** Who made a punch, changed it or said something about it. */
export function ClockChangeLine({ event, data, change, clockType, writer }: ClockChangeLineProps) {
  // A change that names nobody is put down to whoever made the event.
  const initiator = change?.initiatedBy ?? event.initiatedBy;
  const time = writer.writeMoment(change?.createdDate ?? data.createdDate);
  if (isSystem(initiator)) {
    return (
      <HistoryLine picture={<CheckMarkIcon />}>
        {joinTexts(' ', writer.t('timesheet:received'), time)}
      </HistoryLine>
    );
  }
  const action = describeChange(data, change, writer.writeInSentence(clockType), writer);
  return (
    <HistoryLine picture={<InitialsAvatar size="xxxs" src={initiator} aria-hidden />}>
      {joinTexts(' ', shortWorkerName(initiator), action, time)}
    </HistoryLine>
  );
}

/**
 * Without a change the empty default leaves `eventType` and `note` undefined, so the text says
 * that the punch was added or, if so marked, that a manager override was used.
 */
function describeChange(
  { managerOverride }: HistoryData,
  { eventType, note }: Partial<ClockChange> = {},
  clockType: string,
  { t }: HistoryWriter,
) {
  // Under an override a note must not end here: it would read as a plain comment and hide the
  // override.
  if (eventType === 'Note' && !managerOverride) {
    return t('timesheet:with-note', { prevAction: t('timesheet:added-comment'), comment: note ?? '' });
  }
  // Whatever isn't a deletion reads as added, a missing type included.
  const key = eventType === 'Delete' ? 'timesheet:delete-clock-type' : 'timesheet:added-clock-type';
  const action = managerOverride ? t('timesheet:manager-override') : t(key, { clockType });
  return note ? t('timesheet:with-comment', { prevAction: action, comment: note }) : action;
}
