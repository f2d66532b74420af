import { ErrorView } from '../../../ui/feedback/ErrorView';
import { useCurrentLocationTAConfig } from '../../timekeeping/shared/useLocationTAConfig';
import { useClockStore } from '../clocks/useClockStore';
import { ClockInLoadingScreen } from '../parts/ClockInLoadingScreen';

/** Stands until the worker's day and the rules of the location have loaded, and offers another try after a failure. */
export function LoadingRoute() {
  const config = useCurrentLocationTAConfig();
  const clocks = useClockStore();
  const failed = [config, clocks].filter(({ hasFailed }) => hasFailed);
  if (failed.length === 0) return <ClockInLoadingScreen />;
  return <ErrorView height={300} reload={() => Promise.all(failed.map(({ reload }) => reload()))} />;
}
