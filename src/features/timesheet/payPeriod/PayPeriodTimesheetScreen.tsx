import { PayPeriodView } from './PayPeriodView';
import { useAutoAttestation } from './useAutoAttestation';
import { usePayPeriodScreen } from './usePayPeriodScreen';

/** The timesheets; before them, the days that the worker has to attest first. */
export function PayPeriodTimesheetScreen({ workerId }: { workerId?: string }) {
  const { View: AttestationView, ...attestation } = useAutoAttestation(workerId);
  const screen = usePayPeriodScreen(workerId);
  return AttestationView ? (
    <AttestationView {...attestation} />
  ) : (
    <PayPeriodView workerId={workerId} {...screen} />
  );
}
