/*
 * Lays out the buttons for a worker who is on the clock and not on a break: one for each kind of
 * break that the rules enable, and in every case one that ends the shift. It keeps no state, and
 * each tap only calls the callback given for it.
 */
import styled from '@emotion/styled';
import { useTexts } from '../../../i18n/useTexts';
import { ClockOutIcon, MealIcon, RestBreakIcon } from '../../timekeeping/shared/clockTypeIcons';
import { useCurrentShift } from '../clocks/useCurrentShift';
import { useRules } from '../clocks/useRules';
import { StatusButton } from './StatusButton';

interface ShiftActionsPanelProps {
  onStartRestBreak: () => void;
  onStartMealBreak: () => void;
  onEndShift: () => void;
}

export function ShiftActionsPanel({
  onStartRestBreak,
  onStartMealBreak,
  onEndShift,
}: ShiftActionsPanelProps) {
  const { t } = useTexts('clockIn');
  // The rules are those of the current shift's business. With both switches off, clocking out is
  // the only button left and fills the row.
  const { enableRestBreaks, enableMealBreaks } = useRules(useCurrentShift().businessId);
  return (
    <Actions>
      {enableRestBreaks && (
        <StatusButton
          icon={RestBreakIcon}
          caption={t('button-label-below-rest-break')}
          onClick={onStartRestBreak}
        />
      )}
      {enableMealBreaks && (
        <StatusButton
          icon={MealIcon}
          caption={t('button-label-below-meal-break')}
          onClick={onStartMealBreak}
        />
      )}
      <StatusButton
        outlined
        icon={ClockOutIcon}
        caption={t('button-label-below-clock-out')}
        onClick={onEndShift}
      />
    </Actions>
  );
}

const Actions = styled.section({ display: 'flex', flexWrap: 'wrap', gap: 12, padding: 16 });
