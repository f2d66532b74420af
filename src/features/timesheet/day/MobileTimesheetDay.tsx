import { withThemeOverrides } from '../../../ui/theme/ThemeOverrideProvider';
import type { Day } from '../api/dayCalls';
import { perLocation } from '../cards/perLocation';
import { TimesheetDayScreen } from './TimesheetDayScreen';

const FullSizeScreen = withThemeOverrides(TimesheetDayScreen, { fullSize: true });

interface MobileTimesheetDayProps extends Day {
  workerId?: string;
  /** For the wide screen of a time clock, on which nobody attests. */
  isTTCMode?: boolean;
}

/** One day of a worker's timesheet. The host may draw another day in its place: that one begins anew. */
export const MobileTimesheetDay = perLocation((props: MobileTimesheetDayProps) => {
  const { workerId, year, dayOfTheYear, isTTCMode } = props;
  const day = [workerId, year, dayOfTheYear].join();
  return <FullSizeScreen key={day} workerId={workerId} date={{ year, dayOfTheYear }} isTTCMode={isTTCMode} />;
});
