/*
 * Turns a punch into a card whose title holds its type, time, platform and place, and whose body
 * has a `ClockChangeLine` for each recorded change. The kind that `findClockKind` reads from the
 * data decides which line leads down to the next entry and whether a second card about a waived
 * meal follows. Both cards share the same dot and the same line about the punch itself.
 */
import styled from '@emotion/styled';
import { formatTime } from '../../../core/dates/formatDates';
import { type ClockType, findClockKind, isClockType } from '../../timekeeping/shared/clockRecords';
import { ClockChangeLine } from './ClockChangeLine';
import type { HistoryEntryProps } from './HistoryEntry';
import { HistoryEntryCard } from './HistoryEntryCard';
import { joinTexts, readData, type TextKeys } from './HistoryKind';
import { HistoryDotIcon } from './historyIcons';

const LABELS: Record<ClockType, string> = {
  ShiftBegin: 'timesheet:clock-type-label-clock-in',
  ShiftEnd: 'timesheet:clock-type-label-clock-out',
  MealBreakBegin: 'timesheet:clock-type-label-meal-start',
  MealBreakEnd: 'timesheet:clock-type-label-meal-end',
  RestBreakBegin: 'timesheet:clock-type-label-rest-start',
  RestBreakEnd: 'timesheet:clock-type-label-rest-end',
  TransitionIn: 'timesheet:day-clock-type-label-transition-in',
  TransitionOut: 'timesheet:day-clock-type-label-transition-in',
};

/** The line that leads down to the next entry: dotted through a break, and none after work. */
const LINES = { Begin: 'solid', BreakBegin: 'dotted', BreakEnd: 'solid', End: undefined } as const;

/** The platform on which a punch was made. */
const SOURCES: TextKeys = {
  CONSOLEUI: 'timesheet:platform-tavrin-console',
  TMMobile: 'timesheet:platform-tavrin-mobile',
  KIOSK: 'timesheet:platform-tavrin-kiosk',
  KIOSK_BIOMETRIC: 'timesheet:platform-tavrin-kiosk-biometric',
  OTHER_INTEGRATION: 'timesheet:platform-external',
  SQUARE: 'timesheet:platform-square',
  AUTOMATIC_GENERATION: 'timesheet:platform-tavrin-system',
};

/** A punch, and all that was done to it. */
export function ClockHistoryEntry({ event, writer, isLast }: Omit<HistoryEntryProps, 'isAfterBegin'>) {
  // No hook is called in here, as the texts come with `writer`; that is why the early return below
  // does no harm.
  const { t } = writer;
  const data = readData(event);
  const { clockType } = data;
  // A transfer has two punches and shows once.
  if (clockType === 'TransitionIn') return null;
  // The server may send a type that `LABELS` lacks, such as `OnCallBegin` in the test: it reads as
  // a plain "Clock" instead of leaving the title without a name.
  const label = isClockType(clockType) ? LABELS[clockType] : 'ta:clock';
  // Without a kind there is no line down, just as for the last entry.
  const kind = findClockKind(data);
  const dot = <HistoryDotIcon color="#919eab" />;
  // Stands in for the changes only where `changeRequestHistory` is null or undefined. An empty
  // list counts as a history, and then the body of the card has no lines.
  const recordLine = <ClockChangeLine {...{ event, data, writer }} clockType={t(label)} />;
  // A waiver shows only with the punch that ends the work, so other punches that carry
  // `waiverType` don't repeat it.
  const isMealWaived = kind === 'End' && data.waiverType === 'Waived';
  return (
    <>
      <HistoryEntryCard
        dot={dot}
        line={isLast || !kind ? undefined : LINES[kind]}
        title={
          <>
            {joinTexts(' – ', t(label), formatTime(data.clockTime))}{' '}
            <Source>
              {joinTexts(
                ', ',
                writer.findText(SOURCES, data.originatingSystemType),
                data.clockInLocationName,
              )}
            </Source>
          </>
        }
      >
        {data.changeRequestHistory?.map((change) => (
          <ClockChangeLine key={change.changeId} {...{ event, data, change, writer }} clockType={t(label)} />
        )) ?? recordLine}
      </HistoryEntryCard>
      {isMealWaived && (
        <HistoryEntryCard dot={dot} title={t('timesheet:meal-waiver-item-title')}>
          {recordLine}
        </HistoryEntryCard>
      )}
    </>
  );
}

const Source = styled.span({ fontWeight: 300 });
