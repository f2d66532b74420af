/*
 * Sums up a week in one bar: how many shifts, how many hours and the estimated pay. The figures
 * come ready from the caller; only their wording and number format are settled here.
 */
import styled from '@emotion/styled';
import { useAppState } from '../../../core/session/AppContext';
import { formatLimitPrecision } from '../../../i18n/numberFormats';
import { useTexts } from '../../../i18n/useTexts';
import { ClockIcon } from '../../../ui/icons/ClockIcon';
import { Icon } from '../../../ui/icons/Icon';
import { useCurrencyFormatter } from '../../timekeeping/shared/useCurrencyFormatter';

interface WeekSummaryProps {
  shiftCount: number;
  /** Absent when nobody knows them. So is the pay. */
  hours?: number;
  /** In major currency units. */
  pay?: number;
}

/**
 * Pay is written as money only when both the amount and the business's currency are known.
 * Otherwise it goes through the plain number format, which also receives `undefined` when hours or
 * pay are unknown. The plural label starts at 2, so a week with 0 shifts takes the singular one,
 * as does a week with 1.
 */
export function WeekSummary({ shiftCount, hours, pay }: WeekSummaryProps) {
  const { t } = useTexts('timesheet');
  const { business } = useAppState();
  const formatCurrency = useCurrencyFormatter();
  return (
    <Bar>
      <strong>{t('schedule-summary')}</strong>
      <span>
        <CalendarIcon /> {shiftCount}{' '}
        {t(shiftCount > 1 ? 'schedule-label-shifts' : 'schedule-label-shifts-singular')}
      </span>
      <span>
        <ClockIcon /> {formatLimitPrecision(hours)} {t('global:hrs')}
      </span>
      <Pay>
        {pay !== undefined && business?.currency ? formatCurrency(pay) : formatLimitPrecision(pay)}
        {t('schedule-label-est')}
      </Pay>
    </Bar>
  );
}

function CalendarIcon() {
  return (
    <Icon size={14} color="#95979A">
      <path d="M5 5h14a1 1 0 0 1 1 1v13a1 1 0 0 1-1 1H5a1 1 0 0 1-1-1V6a1 1 0 0 1 1-1ZM4 10h16M8 3v4M16 3v4" />
    </Icon>
  );
}

const Bar = styled.div({
  display: 'flex',
  flexWrap: 'wrap',
  alignItems: 'center',
  justifyContent: 'space-between',
  gap: '4px 8px',
  padding: '12px 4px',
  fontSize: '0.8125rem',
  '& svg': { verticalAlign: '-2px' },
});

const Pay = styled.strong({ color: '#388e3c' });
