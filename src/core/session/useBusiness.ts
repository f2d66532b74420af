import { moment } from '../dates/moment';
import { useAppState } from './AppContext';
import { findFirstWeekday } from './findFirstWeekday';

/**
 * The business of the screen, with what follows from its record. `firstDayOfWeek` counts from 0 for Sunday here, from 1
 * in the record.
 */
export function useBusiness() {
  const { business, businessLoaded = false } = useAppState();
  const isLocationGroup = business?.locationType === 'LocationGroup';
  return {
    ...business,
    firstDayOfWeek: findFirstWeekday(business),
    startOfWeek: moment().startOf('week'),
    businessLoaded,
    isLocationGroup,
    isPeerToPeerLG: isLocationGroup && business?.locationGroupType === 'PeerToPeer',
  };
}
