import { useRef } from 'react';
import { useAppState } from '../../../core/session/AppContext';
import { withThemeOverrides } from '../../../ui/theme/ThemeOverrideProvider';
import { ShiftOfferPreferenceProvider } from '../../timekeeping/shared/ShiftOfferPreferenceProvider';
import { useCurrentLocationId } from '../../timekeeping/shared/useLocationTAConfig';
import { TimesheetSpinner } from '../cards/TimesheetSpinner';
import { PayPeriodTimesheetScreen } from './PayPeriodTimesheetScreen';

const FullSizeScreen = withThemeOverrides(PayPeriodTimesheetScreen, { fullSize: true });

/**
 * A worker's timesheets, one pay period at a time; without a `workerId` those of whoever has signed in. For another worker
 * or at another location it begins anew: its pay would turn into another currency.
 */
export function MobileTimesheet({ workerId }: { workerId?: string }) {
  const locationId = useCurrentLocationId();
  const shownLocationId = useRef(locationId);
  if (useAppState().businessLoaded) shownLocationId.current = locationId;
  if (shownLocationId.current !== locationId) return <TimesheetSpinner height="100%" />;
  return (
    <ShiftOfferPreferenceProvider>
      <FullSizeScreen key={workerId} workerId={workerId} />
    </ShiftOfferPreferenceProvider>
  );
}
