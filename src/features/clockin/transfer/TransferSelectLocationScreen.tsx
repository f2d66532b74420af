/*
 * Shows the nearby locations of the business in the route state as a list to pick from. The search
 * text that the choice hook holds narrows the list on each render, and a location without a
 * display name is left out.
 */
import { useRouteState } from '../../../ui/navigation/useRouteState';
import { matchesSearch } from '../../../ui/text/matchesSearch';
import { useNearbyLocations } from '../../timekeeping/shared/useBusinesses';
import { LocationPickerList } from '../choice/LocationPickerList';
import { useLocationChoice } from '../choice/useLocationChoice';
import type { ClockInRouteState } from '../confirmation/ClockInRoute';

/** Lets the worker choose the location that they go to. */
export function TransferSelectLocationScreen() {
  const choice = useLocationChoice();
  const { list, ...loading } = useNearbyLocations(useRouteState<ClockInRouteState>().businessId);
  return (
    <LocationPickerList
      {...choice}
      {...loading}
      list={list.filter(({ displayName }) => displayName && matchesSearch(displayName, choice.search))}
    />
  );
}
