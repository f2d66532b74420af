import { useAppState } from '../../../core/session/AppContext';
import { useFirstAnswer } from '../../../core/store/useFirstAnswer';
import { useHourMinutesDisplay, useSwitches } from '../../../core/switches/useSwitches';
import { formatExactDecimals, roundToTwoDecimals } from '../../../i18n/numberFormats';
import { readLocationTAConfig, readShiftOfferPreference } from '../../timekeeping/api/settingsCalls';
import { describeLocationTAConfig, SHIFT_OFFER_PREFERENCE } from '../../timekeeping/api/settingsPaths';
import { formatHoursMinutes } from '../../timekeeping/shared/formatHoursMinutes';
import { useCurrencyFormatter } from '../../timekeeping/shared/useCurrencyFormatter';
import { useLocationTAConfig } from '../../timekeeping/shared/useLocationTAConfig';
import { useShiftOfferPreference } from '../../timekeeping/shared/useShiftOfferPreference';
import { useRetryWith } from './useRetryWith';

/** An amount of time in hours and again in minutes, as the server sends it. */
export interface WorkedTime {
  /** With a fraction: 7.5. */
  hours?: number | null;
  minutes?: number | null;
}

/**
 * How the location writes hours and pay, the same on all timesheet screens. Show no figures while `isLoading` is on:
 * they would change before the worker's eyes. With each `answer` that brings figures, it asks again whether to show
 * pay, if that has failed.
 */
export function useTimesheetFigures(answer?: unknown) {
  const isHourMinutes = useHourMinutesDisplay();
  const { locationId } = useAppState();
  const config = useLocationTAConfig(locationId);
  const payPreference = useShiftOfferPreference('showEstimatedPay');
  useRetryWith(answer, payPreference.hasFailed, payPreference.reload);
  const formatCurrency = useCurrencyFormatter();
  const isLoading = config.isLoading || payPreference.isLoading;
  const first = useFirstRules(locationId);
  const { decimalScale, showEstimatedPay } = (isLoading && first) || {
    decimalScale: config.decimalScale,
    showEstimatedPay: payPreference.value,
  };
  return {
    isLoading: isLoading && !first,
    isHourMinutes,
    showsPay: Boolean(showEstimatedPay),
    formatWorkedTime: ({ hours, minutes }: WorkedTime) =>
      // Rounded first: of 5.6166… hours, a cut alone leaves 5.61.
      isHourMinutes
        ? formatHoursMinutes(minutes)
        : formatExactDecimals(roundToTwoDecimals(hours ?? 0), decimalScale),
    formatPay: (amount?: number | null) => formatCurrency(amount ?? 0, decimalScale),
    /** Asks again for the rules of the location, if they have failed to load. */
    reloadFailed: config.hasFailed ? config.reload : undefined,
  };
}

export type TimesheetFigures = ReturnType<typeof useTimesheetFigures>;

/** What early answers say of hours and pay. Without the switches, hours could still change their form. */
function useFirstRules(locationId?: string) {
  const { isLoaded } = useSwitches();
  const config = useFirstAnswer(describeLocationTAConfig(locationId), readLocationTAConfig)?.attributes;
  const preference = useFirstAnswer(SHIFT_OFFER_PREFERENCE, readShiftOfferPreference)?.dictionary;
  if (!isLoaded || !config || !preference) return undefined;
  return { decimalScale: config.decimalScale, showEstimatedPay: preference.showEstimatedPay };
}
