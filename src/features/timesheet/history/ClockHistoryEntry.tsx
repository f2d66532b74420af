import styled from '@emotion/styled';
import { formatTime } from '../../../core/dates/formatDates';
import type { ClockType } from '../../timekeeping/shared/clockRecords';
import { ClockChangeLine } from './ClockChangeLine';
import type { HistoryEntryProps } from './HistoryEntry';
import { HistoryEntryCard } from './HistoryEntryCard';
import { joinTexts, readData, type TextKeys } from './HistoryKind';
import { HistoryDotIcon } from './historyIcons';

interface Punch {
  label: string;
  /** To what follows: work or a break. */
  line?: 'solid' | 'dotted';
}

/** A transfer has two punches and shows once. */
const PUNCHES: Partial<Record<ClockType, Punch>> = {
  ShiftBegin: { label: 'timesheet:clock-type-label-clock-in', line: 'solid' },
  ShiftEnd: { label: 'timesheet:clock-type-label-clock-out' },
  MealBreakBegin: { label: 'timesheet:clock-type-label-meal-start', line: 'dotted' },
  MealBreakEnd: { label: 'timesheet:clock-type-label-meal-end', line: 'solid' },
  RestBreakBegin: { label: 'timesheet:clock-type-label-rest-start', line: 'dotted' },
  RestBreakEnd: { label: 'timesheet:clock-type-label-rest-end', line: 'solid' },
  TransitionOut: { label: 'timesheet:day-clock-type-label-transition-in' },
};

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
  const { t } = writer;
  const data = readData(event);
  const punch = data.clockType && PUNCHES[data.clockType];
  if (!punch) return null;
  const { label, line } = punch;
  const dot = <HistoryDotIcon color="#919eab" />;
  const recordLine = <ClockChangeLine {...{ event, data, writer }} clockType={t(label)} />;
  const isMealWaived = !line && data.waiverType === 'Waived';
  return (
    <>
      <HistoryEntryCard
        dot={dot}
        line={isLast ? undefined : line}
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
