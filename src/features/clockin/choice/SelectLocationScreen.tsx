import { useState } from 'react';
import { useNavigate } from 'react-router';
import { useRouteState } from '../../../ui/navigation/useRouteState';
import { useCurrentBusinessById, useMyLocationsSearch } from '../../timekeeping/shared/useBusinesses';
import { ClockInRoute, type ClockInRouteState } from '../confirmation/ClockInRoute';
import { LocationPickerList } from './LocationPickerList';

/** Lets somebody without a shift choose where they work. */
export function SelectLocationScreen() {
  const navigate = useNavigate();
  const state = useRouteState<ClockInRouteState>();
  const [search, setSearch] = useState('');
  const { list, ...loading } = useMyLocationsSearch(search);
  const homeLocation = useCurrentBusinessById();
  const leave = (change?: ClockInRouteState) =>
    navigate(state.origin ?? ClockInRoute.Default, { state: { ...state, ...change } });
  return (
    <LocationPickerList
      homeLocation={homeLocation}
      list={list}
      search={search}
      {...loading}
      onBack={() => leave()}
      onSelect={(businessId) => leave({ businessId })}
      onSearch={setSearch}
    />
  );
}
