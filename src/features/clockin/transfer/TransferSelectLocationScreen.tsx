import { useState } from 'react';
import { useNavigate } from 'react-router';
import { useRouteState } from '../../../ui/navigation/useRouteState';
import { useCurrentBusinessById, useNearbyLocations } from '../../timekeeping/shared/useBusinesses';
import { LocationPickerList } from '../choice/LocationPickerList';
import { ClockInRoute, type ClockInRouteState } from '../confirmation/ClockInRoute';

/** Lets the worker choose the location that they go to. */
export function TransferSelectLocationScreen() {
  const navigate = useNavigate();
  const state = useRouteState<ClockInRouteState>();
  const [search, setSearch] = useState('');
  const { list, ...loading } = useNearbyLocations(state.businessId);
  const homeLocation = useCurrentBusinessById();
  const leave = (change?: ClockInRouteState) =>
    navigate(state.origin ?? ClockInRoute.Default, { state: { ...state, ...change } });
  return (
    <LocationPickerList
      homeLocation={homeLocation}
      list={list.filter(({ displayName }) => displayName?.toLowerCase().includes(search.toLowerCase()))}
      search={search}
      {...loading}
      onBack={() => leave()}
      onSelect={(businessId) => leave({ businessId })}
      onSearch={setSearch}
    />
  );
}
