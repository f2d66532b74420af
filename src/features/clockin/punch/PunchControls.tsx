import type { ReactNode } from 'react';
import { ClockErrorMessage } from '../parts/ClockErrorMessage';
import { usePunchContext } from './PunchProvider';

interface PunchControlsProps {
  /** Says that the punch is stored. */
  success: ReactNode;
  children: ReactNode;
}

/**
 * The buttons of a punch, and what has become of it. The reason of a failure takes the place of the buttons at first,
 * and then stays above them: somebody who has looked away must not take the punch for stored.
 */
export function PunchControls({ success, children }: PunchControlsProps) {
  const { phase, failure } = usePunchContext();
  if (phase === 'succeeded') return success;
  return (
    <>
      {failure && <ClockErrorMessage error={failure.reason} />}
      {phase !== 'failed' && <div style={{ marginTop: failure ? 8 : 0 }}>{children}</div>}
    </>
  );
}
