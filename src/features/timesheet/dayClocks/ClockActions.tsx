import { useStoreSelector } from '../../../core/store/hooks';
import { useTexts } from '../../../i18n/useTexts';
import { ActionsMenu } from '../../../ui/menus/ActionsMenu';
import type { ClockLineProps } from './ClockLine';
import { clocksToAdd, deleteClock } from './editClocks';

/** What can be done beside a clock, and the way to delete it. */
export function ClockActions({ clocks, index }: ClockLineProps) {
  const { t } = useTexts('ta');
  const { shiftBasedClocks } = useStoreSelector(({ clocksV2 }) => clocksV2);
  const row = clocks.rows[index];
  const addAfter = (at: number) =>
    clocks.edit((rows) => {
      const added = rows[at] ? clocksToAdd(rows[at], rows, shiftBasedClocks) : [];
      return [...rows.slice(0, at + 1), ...added, ...rows.slice(at + 1)];
    });
  const items = [
    { text: t('add-clock-before'), handleClick: () => addAfter(index - 1) },
    { text: t('add-clock-after'), handleClick: () => addAfter(index) },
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
