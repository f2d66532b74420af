/*
 * Chooses how an event of the day's history is shown. Punches go to `ClockHistoryEntry`, which
 * builds its own cards; for the rest `describeEvent` supplies a title and a line, which are put
 * into one card with the picture of whoever made the change.
 */
import { InitialsAvatar } from '../../../ui/people/InitialsAvatar';
import type { HistoryEvent } from '../api/historyRecords';
import { ClockHistoryEntry } from './ClockHistoryEntry';
import { describeEvent } from './describeEvent';
import { HistoryEntryCard } from './HistoryEntryCard';
import { HistoryLine } from './HistoryLine';
import { HistoryDotIcon, SystemTickIcon } from './historyIcons';
import { isSystem } from './shortWorkerName';
import type { HistoryWriter } from './useHistoryWriter';

export interface HistoryEntryProps {
  event: HistoryEvent;
  writer: HistoryWriter;
  /**
   * Ends the line below a punch, and lets a tip keep its dot.
   */
  isLast: boolean;
  /** Whether the entry before is a punch with which people enter tips: those then show as a part of it. */
  isAfterBegin: boolean;
}

export function HistoryEntry({ event, writer, isLast, isAfterBegin }: HistoryEntryProps) {
  if (event.type === 'CLOCK') return <ClockHistoryEntry {...{ event, writer, isLast }} />;
  const texts = describeEvent(event, writer);
  // An event that has no texts leaves no card: the test sends an unknown type to prove it.
  if (!texts) return null;
  // Such a tip has no dot of its own, but its title stays in line with the others, as the card
  // keeps the dot's place empty.
  const isPartOfPunch = event.type === 'TIP' && isAfterBegin && !isLast;
  // Nobody's initials would fit a consent that the system has given, so a tick takes their place.
  const isConsentOfSystem = event.type === 'CONSENT' && isSystem(event.initiatedBy);
  return (
    <HistoryEntryCard dot={!isPartOfPunch && <HistoryDotIcon />} title={texts.title}>
      <HistoryLine
        picture={
          isConsentOfSystem ? (
            <SystemTickIcon />
          ) : (
            <InitialsAvatar size="xxxs" src={event.initiatedBy} aria-hidden />
          )
        }
      >
        {texts.line}
      </HistoryLine>
    </HistoryEntryCard>
  );
}
