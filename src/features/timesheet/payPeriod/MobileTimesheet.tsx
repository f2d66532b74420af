import { withThemeOverrides } from '../../../ui/theme/ThemeOverrideProvider';
import { ShiftOfferPreferenceProvider } from '../../timekeeping/shared/ShiftOfferPreferenceProvider';
import { PayPeriodTimesheetScreen } from './PayPeriodTimesheetScreen';

const FullSizeScreen = withThemeOverrides(PayPeriodTimesheetScreen, { fullSize: true });

/**
 * A worker's timesheets, one pay period at a time; without a `workerId` those of whoever has signed in. For another worker
 * it begins anew.
 */
export function MobileTimesheet({ workerId }: { workerId?: string }) {
  return (
    <ShiftOfferPreferenceProvider>
      <FullSizeScreen key={workerId} workerId={workerId} />
    </ShiftOfferPreferenceProvider>
  );
}
