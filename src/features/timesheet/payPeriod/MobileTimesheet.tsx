import { withThemeOverrides } from '../../../ui/theme/ThemeOverrideProvider';
import { perLocation } from '../cards/perLocation';
import { PayPeriodTimesheetScreen } from './PayPeriodTimesheetScreen';

const FullSizeScreen = withThemeOverrides(PayPeriodTimesheetScreen, { fullSize: true });

/**
 * A worker's timesheets, one pay period at a time; without a `workerId` those of whoever has signed in. For another
 * worker it begins anew.
 */
export const MobileTimesheet = perLocation(({ workerId }: { workerId?: string }) => (
  <FullSizeScreen key={workerId} workerId={workerId} />
));
