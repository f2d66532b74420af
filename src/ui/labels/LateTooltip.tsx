import { Suspense } from 'react';
import { lateText } from '../text/lateText';
import type { TooltipProps } from './Tooltip';

/**
 * A `Tooltip` for the first drawing: its code comes later. Until then, and without a signal, the target stands alone.
 */
export function LateTooltip(props: TooltipProps) {
  return (
    <Suspense fallback={props.target}>
      <LoadedTooltip {...props} />
    </Suspense>
  );
}

const LoadedTooltip = lateText(async () => (await import('./Tooltip')).Tooltip);
