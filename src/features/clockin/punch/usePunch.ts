import { useEffect, useEffectEvent } from 'react';
import { useLocationTAConfig } from '../../timekeeping/shared/useLocationTAConfig';
import { useGeofenceValidation } from '../checks/useGeofenceValidation';
import { useClockStore } from '../clocks/useClockStore';
import type { PunchPlan } from './PunchPlan';
import { usePunchContext } from './PunchProvider';

interface ScreenPlan extends Omit<PunchPlan, 'checkPosition'> {
  /** Whether the worker has opened the screen for a punch that the server has already. */
  hasArrived: () => boolean;
}

/** The punch that a screen is about, with what has become of it. Use it once the rules of the location have loaded. */
export function usePunch({ hasArrived, ...plan }: ScreenPlan) {
  const { confirm, tellArrived, ...punch } = usePunchContext();
  const { enforceClockInsideGeofenceRadius: isFenced } = useLocationTAConfig(plan.businessId);
  const geofence = useGeofenceValidation(plan.businessId);
  const { records } = useClockStore();
  const look = useEffectEvent(() => {
    if (punch.phase === 'idle' && hasArrived()) tellArrived(plan);
  });
  // biome-ignore lint/correctness/useExhaustiveDependencies: it may arrive only now.
  useEffect(() => look(), [records.length]);
  return {
    ...punch,
    confirm: () => confirm({ ...plan, checkPosition: isFenced ? geofence.submit : undefined }),
  };
}
