import { dispatchIntegrationEvent } from '../../../core/bridge/bridge';
import { INTEGRATION_EVENTS } from '../../../core/bridge/integrationEvents';
import { useNextPart } from '../../../loading/useNextPart';
import { withThemeOverrides } from '../../../ui/theme/ThemeOverrideProvider';
import { PositionProvider } from '../punch/PositionProvider';
import { ClockInStatusWidget } from './ClockInStatusWidget';

const { goToConfirmation, screenChange } = INTEGRATION_EVENTS.clockInStatus;

/**
 * Where the worker stands in the shift, on the app's home screen. It sends no punch: each button asks the host to open
 * the confirmation.
 */
export const MobileWidgetClockInStatus = withThemeOverrides(() => {
  useNextPart(loadConfirmation);
  return (
    <PositionProvider>
      <ClockInStatusWidget
        onStatusChange={(clockType) => dispatchIntegrationEvent(goToConfirmation, { clockType })}
        onTransfer={() => dispatchIntegrationEvent(goToConfirmation, { destination: '/transfer' })}
        onScreenChange={() => dispatchIntegrationEvent(screenChange, {})}
      />
    </PositionProvider>
  );
});

const loadConfirmation = () => import('../confirmation/MobileWidgetClockInConfirmation');
