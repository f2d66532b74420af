/*
 * Lists the punches of one stretch of work, each with an icon, a label and, where known, a time.
 * `completeStretch` first drops unusable entries and fills in the missing ends; the list then
 * looks up the appearance of each punch by its type. Lines beside the icons join the entries.
 */
import styled from '@emotion/styled';
import { formatTime } from '../../../core/dates/formatDates';
import { useTexts } from '../../../i18n/useTexts';
import { ClockInIcon } from '../../timekeeping/shared/ClockInIcon';
import {
  type ClockRecord,
  type ClockType,
  findClockKind,
  isOfBreak,
  isSegmentHead,
} from '../../timekeeping/shared/clockRecords';
import { ClockOutIcon, MealIcon, RestBreakIcon } from '../../timekeeping/shared/clockTypeIcons';

/** A punch that is missing has no time. */
export type ClockEntry = Partial<ClockRecord>;

const IN = { Icon: ClockInIcon, color: '#3d8b40' };
const OUT = { Icon: ClockOutIcon, color: '#c0392b' };
const MEAL = { Icon: MealIcon, color: '#919eab' };
const BREAK = { Icon: RestBreakIcon, color: '#919eab' };

interface Punch {
  label: string;
  color: string;
  Icon: typeof ClockInIcon;
}

/**
 * Typed as a full record, so a new `ClockType` doesn't compile until it has an entry here.
 */
const PUNCHES: Record<ClockType, Punch> = {
  ShiftBegin: { ...IN, label: 'timesheet:day-clock-type-label-clock-in' },
  ShiftEnd: { ...OUT, label: 'timesheet:day-clock-type-label-clock-out' },
  MealBreakBegin: { ...MEAL, label: 'timesheet:day-clock-type-label-meal-break-start' },
  MealBreakEnd: { ...MEAL, label: 'timesheet:day-clock-type-label-meal-break-end' },
  RestBreakBegin: { ...BREAK, label: 'timesheet:day-clock-type-label-break-start' },
  RestBreakEnd: { ...BREAK, label: 'timesheet:day-clock-type-label-break-end' },
  TransitionIn: { ...IN, label: 'timesheet:day-clock-type-label-transition-in' },
  TransitionOut: { ...OUT, label: 'timesheet:day-clock-type-label-transition-in' },
};

/**
 * Stands in for a type that the server sends but the table above lacks.
 */
const OTHER: Punch = { ...BREAK, label: 'ta:clock' };

interface ClockEntryListProps {
  timeZone?: string;
  timeClocks: ClockEntry[];
}

/** The punches of a stretch of work, from clock-in to clock-out. Of these two, a missing one shows without a time. */
export function ClockEntryList({ timeZone, timeClocks }: ClockEntryListProps) {
  const { t } = useTexts('timesheet');
  return (
    <List>
      {completeStretch(timeClocks).map((entry, index) => {
        const { clockType, clockTime } = entry;
        const { label, color, Icon } = PUNCHES[clockType] ?? OTHER;
        // The first entry gets a solid line whatever its type; later on, only the start of a break
        // gets one, dotted.
        const breakLine = findClockKind(entry) === 'BreakBegin' ? 'dotted' : undefined;
        return (
          // biome-ignore lint/suspicious/noArrayIndexKey: missing punches have no other name, and none holds a state.
          <Entry key={index} line={index === 0 ? 'solid' : breakLine}>
            <Icon size={isOfBreak(entry) ? 12 : 16} color={color} />
            {t(label)}
            {Boolean(clockTime) && `\u00a0-\u00a0${formatTime(clockTime, timeZone)}`}
          </Entry>
        );
      })}
    </List>
  );
}

type KnownEntry = ClockEntry & Pick<ClockRecord, 'clockType'>;

/**
 * Clocking in at 9:00 and starting a meal at 12:00 gives three entries: these two and a `ShiftEnd`
 * without a time. An empty list gives a `ShiftBegin` and a `ShiftEnd`, both without times.
 */
function completeStretch(timeClocks: ClockEntry[]): KnownEntry[] {
  // A break punch may stay without its time, but other punches may not. A `ShiftBegin` without one
  // is dropped here and, if no other head leads the list, put back below.
  const known = timeClocks.filter((entry): entry is KnownEntry =>
    Boolean(entry?.clockType && (entry.clockTime || isOfBreak(entry))),
  );
  const last = known.at(-1)?.clockType;
  // A copy, so that the changes to the ends leave `known` as it was for the checks.
  const entries: KnownEntry[] = [...known];
  if (!known[0] || !isSegmentHead(known[0])) entries.unshift({ clockType: 'ShiftBegin' });
  // The way out of a place needs no line: the next stretch begins at the same moment.
  if (last === 'TransitionOut') entries.pop();
  else if (last !== 'ShiftEnd') entries.push({ clockType: 'ShiftEnd' });
  return entries;
}

const List = styled.ol({ margin: 0, padding: 0, listStyle: 'none', color: '#25265e' });

/**
 * Sets the whole icon column: the text starts at 16 + 8 = 24, and the line runs down the middle at
 * 8.
 */
const ICON_WIDTH = 16;

/**
 * `line` serves the styles only and is kept off the `li` element.
 */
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
