import { dispatchIntegrationEvent } from '../../../core/bridge/bridge';
import { INTEGRATION_EVENTS } from '../../../core/bridge/integrationEvents';
import { isClockType } from '../../timekeeping/shared/clockRecords';
import { ClockInConfirmationWidget } from './ClockInConfirmationWidget';
import { ClockInRoute } from './ClockInRoute';

interface HostProps {
  /** The punch that the worker has chosen, by its name. */
  clockType?: string | null;
  /** Where the flow begins instead: at a transfer or at its summary. */
  destination?: string | null;
}

/** The drawer in which a worker confirms a punch. Values of the host that it doesn't know count as none. */
export function MobileWidgetClockInConfirmation({ clockType, destination }: HostProps) {
  return (
    <ClockInConfirmationWidget
      clockType={isClockType(clockType) ? clockType : undefined}
      destination={DESTINATIONS.find((route) => route === destination)}
      onDone={(details) => dispatchIntegrationEvent(events.goToStatus, { details })}
      onScreenChange={(size) => dispatchIntegrationEvent(events.screenChange, { size })}
      setLocationRequired={(isRequired) =>
        dispatchIntegrationEvent(events.setLocationRequired, { isRequired })
      }
    />
  );
}

const events = INTEGRATION_EVENTS.clockInConfirmation;

const DESTINATIONS = [ClockInRoute.Transfer, ClockInRoute.TransferSummary];
