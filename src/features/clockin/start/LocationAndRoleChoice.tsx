/*
 * Offers the choice of a location, of a role or of both, as the settings ask for it. Whether a
 * location can be picked depends on the worker's current location, but whether a role is needed
 * depends on the selected one, so the role button can come or go with the selection.
 */
import { useBusinessById } from '../../timekeeping/shared/useBusinesses';
import {
  useCurrentLocationTAConfig,
  useLocationTAConfig,
} from '../../timekeeping/shared/useLocationTAConfig';
import { ChoiceButtons } from '../choice/ChoiceButtons';
import { CurrentTimeDisplay } from '../time/CurrentTimeDisplay';

interface LocationAndRoleChoiceProps {
  selectedBusinessId?: string;
  workRoleName?: string;
  disabled?: boolean;
  goToSelectLocation: () => void;
  goToSelectWorkRole: () => void;
}

/** What somebody without a shift chooses. Where there is nothing to choose, it shows the time. */
export function LocationAndRoleChoice(props: LocationAndRoleChoiceProps) {
  const { selectedBusinessId, workRoleName, disabled, goToSelectLocation, goToSelectWorkRole } = props;
  const home = useCurrentLocationTAConfig();
  const { enableCaptureWorkRole } = useLocationTAConfig(selectedBusinessId);
  const { timeZone } = useBusinessById(selectedBusinessId);
  const picksLocation = home.clockInViaOption === 'WorkforceSharingGroup';
  // This matters only where there is nothing to choose: with both settings off not even the time
  // is shown, while either one brings it back.
  const isRestricted = !home.allowClockInWithoutShift && !home.skipScheduleValidations;
  if (!picksLocation && !enableCaptureWorkRole) {
    return isRestricted ? null : (
      <div style={{ padding: 16 }}>
        <CurrentTimeDisplay timeZone={timeZone} />
      </div>
    );
  }
  // At least one of the two handlers is set here; the other is undefined if its choice doesn't
  // apply.
  return (
    <ChoiceButtons
      businessId={selectedBusinessId}
      workRoleName={workRoleName}
      disabled={disabled}
      goToSelectLocation={picksLocation ? goToSelectLocation : undefined}
      goToSelectWorkRole={enableCaptureWorkRole ? goToSelectWorkRole : undefined}
    />
  );
}
