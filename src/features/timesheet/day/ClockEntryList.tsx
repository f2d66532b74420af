import styled from '@emotion/styled';
import { formatTime } from '../../../core/dates/formatDates';
import { useTexts } from '../../../i18n/useTexts';
import type { ClockRecord, ClockType } from '../../timekeeping/shared/clockRecords';
import { BreakIcon, ClockInIcon, ClockOutIcon, MealIcon } from '../cards/ClockEntryIcons';

/** A punch that is missing has no time. */
export type ClockEntry = Partial<ClockRecord>;

const PUNCHES: Record<ClockType, { label: string; Icon: typeof ClockInIcon }> = {
  ShiftBegin: { label: 'timesheet:day-clock-type-label-clock-in', Icon: ClockInIcon },
  ShiftEnd: { label: 'timesheet:day-clock-type-label-clock-out', Icon: ClockOutIcon },
  MealBreakBegin: { label: 'timesheet:day-clock-type-label-meal-break-start', Icon: MealIcon },
  MealBreakEnd: { label: 'timesheet:day-clock-type-label-meal-break-end', Icon: MealIcon },
  RestBreakBegin: { label: 'timesheet:day-clock-type-label-break-start', Icon: BreakIcon },
  RestBreakEnd: { label: 'timesheet:day-clock-type-label-break-end', Icon: BreakIcon },
  TransitionIn: { label: 'timesheet:day-clock-type-label-transition-in', Icon: ClockInIcon },
  TransitionOut: { label: 'timesheet:day-clock-type-label-transition-in', Icon: ClockOutIcon },
};

interface ClockEntryListProps {
  timeZone?: string;
  timeClocks: ClockEntry[];
}

/** The punches of a stretch of work, from clock-in to clock-out. Of these two, a missing one shows without a time. */
export function ClockEntryList({ timeZone, timeClocks }: ClockEntryListProps) {
  const { t } = useTexts('timesheet');
  return (
    <List>
      {completeStretch(timeClocks).map(({ clockType, clockTime }, index) => {
        const { label, Icon } = PUNCHES[clockType];
        const breakLine = clockType.endsWith('BreakBegin') ? 'dotted' : undefined;
        return (
          // biome-ignore lint/suspicious/noArrayIndexKey: missing punches have no other name, and none holds a state.
          <Entry key={index} line={index === 0 ? 'solid' : breakLine}>
            <Icon />
            {t(label)}
            {clockTime && `\u00a0-\u00a0${formatTime(clockTime, timeZone)}`}
          </Entry>
        );
      })}
    </List>
  );
}

type KnownEntry = ClockEntry & Pick<ClockRecord, 'clockType'>;

function completeStretch(timeClocks: ClockEntry[]): KnownEntry[] {
  const known = timeClocks.filter(
    (entry): entry is KnownEntry =>
      Object.hasOwn(PUNCHES, entry?.clockType ?? '') &&
      Boolean(entry.clockTime || entry.clockType?.includes('Break')),
  );
  const first = known[0]?.clockType;
  const last = known.at(-1)?.clockType;
  const entries: KnownEntry[] = [...known];
  if (first !== 'ShiftBegin' && first !== 'TransitionIn') entries.unshift({ clockType: 'ShiftBegin' });
  // The stretch after a transfer begins at the same moment.
  if (last === 'TransitionOut') entries.pop();
  else if (last !== 'ShiftEnd') entries.push({ clockType: 'ShiftEnd' });
  return entries;
}

const List = styled.ol({ margin: 0, padding: 0, listStyle: 'none', color: '#25265e' });

const ICON_WIDTH = 16;

const Entry = styled('li', { shouldForwardProp: (name) => name !== 'line' })<{ line?: 'solid' | 'dotted' }>(
  ({ line }) => ({
    position: 'relative',
    paddingInlineStart: ICON_WIDTH + 8,
    lineHeight: 1.4,
    '&:not(:last-child)': { paddingBottom: 16 },
    '& svg': { position: 'absolute', insetInlineStart: 0, top: '0.15em', width: ICON_WIDTH },
    '&::after': line && {
      content: '""',
      position: 'absolute',
      insetInlineStart: ICON_WIDTH / 2,
      top: '1.6em',
      bottom: 2,
      borderInlineStart: `1px ${line} #919eab`,
    },
  }),
);
