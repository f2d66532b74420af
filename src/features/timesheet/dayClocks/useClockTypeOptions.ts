/*
 * Builds the list of clock types to choose from, as values with translated labels, from the
 * location's settings, a feature switch and the type that the clock already has.
 */
import { useSwitches } from '../../../core/switches/useSwitches';
import { ScheduleLevel } from '../../../core/vocabulary/ScheduleLevel';
import { useTexts } from '../../../i18n/useTexts';
import type { ClockType } from '../../timekeeping/shared/clockRecords';
import { useGetTAConfigQuery } from '../api/taConfigApi';

const LABELS: Record<ClockType, string> = {
  ShiftBegin: 'ta:clock-in_1',
  ShiftEnd: 'ta:clock-out_1',
  MealBreakBegin: 'ta:meal-start',
  MealBreakEnd: 'ta:meal-end',
  RestBreakBegin: 'ta:rest-start',
  RestBreakEnd: 'ta:rest-end',
  TransitionIn: 'ta:transition',
  TransitionOut: 'ta:transition-out',
};

/** The kinds of clocks that the location has, with their names. The `current` one is always among them. */
export function useClockTypeOptions(current?: ClockType) {
  const { t } = useTexts('ta');
  const { data } = useGetTAConfigQuery({ level: ScheduleLevel.Location });
  const hasTransfers = useSwitches().isEnabled('EnableAutoPunchingTemplateTA');
  const types: ClockType[] = ['ShiftBegin', 'ShiftEnd', 'MealBreakBegin', 'MealBreakEnd'];
  // Until the settings have loaded, `data` is undefined and the rest breaks are left out.
  if (data?.enableRestBreaks) types.push('RestBreakBegin', 'RestBreakEnd');
  // Only the way in is offered: `changeClockType` adds the way out before it.
  if (hasTransfers) types.push('TransitionIn');
  // Keeps a type that isn't offered otherwise, such as `TransitionOut`.
  if (current && !types.includes(current)) types.push(current);
  return types.map((value) => ({ value, label: t(LABELS[value] ?? 'ta:clock') }));
}
