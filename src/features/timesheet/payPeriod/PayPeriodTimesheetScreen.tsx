import { PayPeriodView } from './PayPeriodView';
import { useAutoAttestation } from './useAutoAttestation';
import { usePayPeriodScreen } from './usePayPeriodScreen';

/** The timesheets, behind the days that have to be attested first. */
export function PayPeriodTimesheetScreen({ workerId }: { workerId?: string }) {
  const { View: AttestationView, ...attestation } = useAutoAttestation(workerId);
  const screen = usePayPeriodScreen(workerId);
  return AttestationView ? (
    <AttestationView {...attestation} />
  ) : (
    <PayPeriodView workerId={workerId} {...screen} />
  );
}
