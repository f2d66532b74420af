import { useTexts } from '../../../i18n/useTexts';
import { ActionsMenu } from '../../../ui/menus/ActionsMenu';
import type { ClockLineProps } from './ClockLine';
import { deleteClock } from './editClocks';
import { findSides } from './transfers';

/** What can be done beside a clock, and the way to delete it. */
export function ClockActions({ clocks, index }: ClockLineProps) {
  const { t } = useTexts('ta');
  const row = clocks.rows[index];
  const items = [
    {
      text: t('add-clock-before'),
      handleClick: () => clocks.addAt(findSides(clocks.rows, index)[0] ?? index),
    },
    { text: t('add-clock-after'), handleClick: () => clocks.addAt(index + 1) },
    { text: t('delete-clock'), handleClick: () => clocks.edit((rows) => deleteClock(rows, index)) },
  ];
  return (
    <ActionsMenu
      small
      channel
      disabled={row?.deleted}
      items={row?.clockType === 'ShiftBegin' ? items.slice(1) : items}
    />
  );
}
