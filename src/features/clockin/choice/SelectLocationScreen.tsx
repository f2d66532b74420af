import { useMyLocationsSearch } from '../../timekeeping/shared/useBusinesses';
import { LocationPickerList } from './LocationPickerList';
import { useLocationChoice } from './useLocationChoice';

/** Lets somebody without a shift choose where they work. */
export function SelectLocationScreen() {
  const choice = useLocationChoice();
  return <LocationPickerList {...choice} {...useMyLocationsSearch(choice.search)} />;
}
