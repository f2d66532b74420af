/*
 * Offers the edits of the list around one clock. Each choice goes through `editRow`, which hands
 * the rows and the clock's index to a function that works out the new rows.
 */
import { useTexts } from '../../../i18n/useTexts';
import { ActionsMenu } from '../../../ui/menus/ActionsMenu';
import type { ClockLineProps } from './ClockLine';
import { deleteClock } from './editClocks';
import { findSides } from './transfers';
import { useAddClocks } from './useAddClocks';

/** The menu of a clock: adds clocks before and after it, or deletes it. */
export function ClockActions({ row, editRow }: ClockLineProps) {
  const { t } = useTexts('ta');
  const addClocks = useAddClocks();
  const items = [
    {
      text: t('add-clock-before'),
      // Where `findSides` names a first index, the new clock goes there instead of directly before
      // this one.
      handleClick: () => editRow(row, (rows, index) => addClocks(rows, findSides(rows, index)[0] ?? index)),
    },
    {
      text: t('add-clock-after'),
      handleClick: () => editRow(row, (rows, index) => addClocks(rows, index + 1)),
    },
    { text: t('delete-clock'), handleClick: () => editRow(row, deleteClock) },
  ];
  // `slice(1)` drops the first item, so nothing can be added before a `ShiftBegin`; the order of
  // the items matters here.
  return (
    <ActionsMenu
      small
      channel
      disabled={row.deleted}
      items={row.clockType === 'ShiftBegin' ? items.slice(1) : items}
    />
  );
}
