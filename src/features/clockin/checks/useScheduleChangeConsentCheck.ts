/*
 * Connects the schedule rule to the location's settings and the store: the returned function picks
 * the shift to compare with, and stores the result for the consent question before it answers
 * true.
 */
import { useStoreDispatch } from '../../../core/store/hooks';
import type { ClockType } from '../../timekeeping/shared/clockRecords';
import { useLocationTAConfig } from '../../timekeeping/shared/useLocationTAConfig';
import type { Clocks } from '../punch/PunchPlan';
import { setScheduleChangeConsentData } from '../state/consentsSlice';
import { findScheduleChange } from './findScheduleChange';

/** Tells whether the worker has to consent to a change of their schedule, and keeps what the question needs. */
export function useScheduleChangeConsentCheck(businessId?: string, clockType?: ClockType) {
  const dispatch = useStoreDispatch();
  const config = useLocationTAConfig(businessId);
  return ({ current, newShift, records }: Clocks) => {
    // Breaks don't move a shift. A missing type is a transfer and goes on.
    if (clockType && clockType !== 'ShiftBegin' && clockType !== 'ShiftEnd') return false;
    // Leaving is measured against the shift being left, coming against the one that begins.
    const shift = clockType === 'ShiftEnd' ? current?.shift : newShift;
    const change = findScheduleChange({ clockType, config, shift, records });
    if (change) dispatch(setScheduleChangeConsentData(change));
    return Boolean(change);
  };
}
