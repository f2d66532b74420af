import { type ReactNode, useEffect } from 'react';
import { HOST_STEPS } from '../core/bridge/hostSteps';
import { coverTap, guardTaps, noteTap } from '../ui/navigation/guardTaps';

/**
 * Keeps the second of two quick taps from what the first has brought. Stands around everything of ours, dialogs
 * included, and leaves the host's own page alone.
 */
export function TapGuard({ children }: { children: ReactNode }) {
  useEffect(guardTaps, []);
  useEffect(() => {
    const controller = new AbortController();
    for (const step of HOST_STEPS) {
      document.addEventListener(step, () => coverTap(), { signal: controller.signal });
    }
    return () => controller.abort();
  }, []);
  return (
    <div style={{ display: 'contents' }} onClickCapture={({ nativeEvent }) => noteTap(nativeEvent)}>
      {children}
    </div>
  );
}
