import { useAppState } from '../../../core/session/AppContext';
import { useHourMinutesDisplay } from '../../../core/switches/useSwitches';
import { formatFixedDecimals, formatLimitPrecision } from '../../../i18n/numberFormats';
import { useTexts } from '../../../i18n/useTexts';
import { formatHoursMinutes } from '../../timekeeping/shared/formatHoursMinutes';
import { useCurrencyFormatter } from '../../timekeeping/shared/useCurrencyFormatter';
import { useLocationTAConfig } from '../../timekeeping/shared/useLocationTAConfig';
import { useShiftOfferPreference } from '../../timekeeping/shared/useShiftOfferPreference';
import { useRetryWith } from './useRetryWith';

/** The same time twice, as the server sends it. */
export interface WorkedTime {
  /** With a fraction: 7.5. */
  hours?: number | null;
  minutes?: number | null;
}

/**
 * How the location writes hours and pay, the same on all timesheet screens. Show no figures while `isLoading` is on:
 * they would change before the worker's eyes. With each `answer` that brings figures, it asks again whether to show pay,
 * if that has failed.
 */
export function useTimesheetFigures(answer?: unknown) {
  const isHourMinutes = useHourMinutesDisplay();
  const config = useLocationTAConfig(useAppState().locationId);
  const payPreference = useShiftOfferPreference('showEstimatedPay');
  useRetryWith(answer, payPreference.hasFailed, payPreference.reload);
  const formatCurrency = useCurrencyFormatter();
  const { i18n } = useTexts('timesheet');
  const decimals = i18n.language.startsWith('en') ? config.decimalScale : 0;
  return {
    isLoading: config.isLoading || payPreference.isLoading,
    isHourMinutes,
    showsPay: Boolean(payPreference.value),
    formatWorkedTime: ({ hours, minutes }: WorkedTime) =>
      isHourMinutes ? formatHoursMinutes(minutes) : formatHours(hours ?? 0, decimals),
    formatPay: (amount?: number | null) => formatCurrency(amount ?? 0, decimals),
    /** Asks again for the rules of the location, if they have failed to load. */
    reloadFailed: config.hasFailed ? config.reload : undefined,
  };
}

export type TimesheetFigures = ReturnType<typeof useTimesheetFigures>;

/** With `decimals` the fraction is cut and never rounded, otherwise it has two digits at most. */
export function formatHours(hours: number, decimals = 0) {
  // Sums of fractions end in noise, which a cut would turn into a missing hundredth: 7.299999999999999.
  // Servers also send numbers as text.
  const exact = Number(Number(hours).toPrecision(12));
  return decimals ? formatFixedDecimals(exact, decimals) : formatLimitPrecision(exact);
}
