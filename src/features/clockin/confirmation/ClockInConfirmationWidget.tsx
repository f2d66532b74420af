import { FlowRouter } from '../../../ui/navigation/FlowRouter';
import { ThemeOverrideProvider } from '../../../ui/theme/ThemeOverrideProvider';
import { BusinessesProvider } from '../../timekeeping/shared/BusinessesProvider';
import { WorkerRolesProvider } from '../../timekeeping/shared/WorkerRolesProvider';
import { WorkerSessionProvider } from '../../timekeeping/shared/WorkerSessionProvider';
import { ClockInConfirmationFlow, type ClockInConfirmationProps } from './ClockInConfirmationFlow';
import { useFreshStart } from './useFreshStart';

export function ClockInConfirmationWidget(props: ClockInConfirmationProps) {
  if (!useFreshStart()) return null;
  return (
    <ThemeOverrideProvider>
      <BusinessesProvider>
        <WorkerSessionProvider>
          <WorkerRolesProvider>
            <FlowRouter>
              <ClockInConfirmationFlow {...props} />
            </FlowRouter>
          </WorkerRolesProvider>
        </WorkerSessionProvider>
      </BusinessesProvider>
    </ThemeOverrideProvider>
  );
}
