import { useStoreSelector } from '../../../core/store/hooks';
import { type ClockRow, selectClocksV2 } from '../state/clocksV2Slice';
import { addClocks } from './editClocks';
import { useCurrentPlace } from './useCurrentPlace';

/** Gives the function that adds clocks to a day, as the schedule has them there. */
export function useAddClocks() {
  const { shiftBasedClocks } = useStoreSelector(selectClocksV2);
  const place = useCurrentPlace();
  return (rows: ClockRow[], at: number) => addClocks(rows, at, shiftBasedClocks, place);
}
