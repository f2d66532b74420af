import { useRef } from 'react';
import { FlowRouter } from '../../../ui/navigation/FlowRouter';
import { ThemeOverrideProvider } from '../../../ui/theme/ThemeOverrideProvider';
import { BusinessesProvider } from '../../timekeeping/shared/BusinessesProvider';
import { WorkerRolesProvider } from '../../timekeeping/shared/WorkerRolesProvider';
import { WorkerSessionProvider } from '../../timekeeping/shared/WorkerSessionProvider';
import { ClockInConfirmationFlow, type ClockInConfirmationProps } from './ClockInConfirmationFlow';
import { useFreshStart } from './useFreshStart';

export function ClockInConfirmationWidget({ onDone, ...props }: ClockInConfirmationProps) {
  const hasEnded = useRef(false);
  if (!useFreshStart()) return null;
  // Somebody may tap twice before the host has closed the drawer.
  const end: typeof onDone = (details) => {
    if (!hasEnded.current) onDone(details);
    hasEnded.current = true;
  };
  return (
    <ThemeOverrideProvider>
      <BusinessesProvider>
        <WorkerSessionProvider>
          <WorkerRolesProvider>
            <FlowRouter>
              <ClockInConfirmationFlow {...props} onDone={end} />
            </FlowRouter>
          </WorkerRolesProvider>
        </WorkerSessionProvider>
      </BusinessesProvider>
    </ThemeOverrideProvider>
  );
}
