/*
 * Turns a trend into a coloured line icon, rising or falling, and draws nothing when there is no
 * trend, so callers can pass on a missing one.
 */
import { useTheme } from '@emotion/react';
import { MirroredIcon } from '../../../ui/icons/ChevronIcons';

export type Trend = 'up' | 'down';

/** Better or worse than in the period before. */
export function TrendIcon({ trend }: { trend?: Trend }) {
  const { success, failure } = useTheme().colors.perfAndRewards;
  if (!trend) return null;
  return (
    <MirroredIcon size={20} color={trend === 'up' ? success : failure}>
      <path d={trend === 'up' ? 'M3 17l6-6 4 4 8-8M15 7h6v6' : 'M3 7l6 6 4-4 8 8M15 17h6v-6'} />
    </MirroredIcon>
  );
}
