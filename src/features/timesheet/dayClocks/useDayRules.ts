import { useMemo } from 'react';
import { ScheduleLevel } from '../../../core/vocabulary/ScheduleLevel';
import { useGetTAConfigQuery } from '../api/taConfigApi';
import type { DayRules } from './clockRules';
import type { EditedDay } from './findChangedClocks';
import { usePlacesWithoutRoles } from './useDayLookups';

/** What somebody has to fill in at the places of this day: nothing where there is nothing to choose from. */
export function useDayRules({ rows, initialRows }: EditedDay): DayRules {
  const { data } = useGetTAConfigQuery({ level: ScheduleLevel.Location });
  const hasReasons = data?.changeReasonTemplatesList.length !== 0;
  const placesWithoutRoles = usePlacesWithoutRoles(rows.map(({ clockInLocation }) => clockInLocation ?? ''));
  return useMemo(
    () => ({ hasReasons, placesWithoutRoles, initialRows }),
    [hasReasons, placesWithoutRoles, initialRows],
  );
}
