/*
 * Lets the worker search the roles on offer and pick one. The screen keeps the search text, and
 * the rows below read the location, the role names and the screen to return to from the route
 * state. A choice travels back the same way, as a role name added to that state.
 */
import { useState } from 'react';
import { useNavigate } from 'react-router';
import { useTexts } from '../../../i18n/useTexts';
import { ErrorView } from '../../../ui/feedback/ErrorView';
import { FoundCount } from '../../../ui/feedback/FoundCount';
import { useRouteState } from '../../../ui/navigation/useRouteState';
import { matchesSearch } from '../../../ui/text/matchesSearch';
import { useWorkerRolesByNames } from '../../timekeeping/shared/useWorkerRoles';
import { ClockInRoute, type ClockInRouteState } from '../confirmation/ClockInRoute';
import { ClockInLoadingScreen } from '../parts/ClockInLoadingScreen';
import { WorkRoleSwatch } from '../parts/WorkRoleSwatch';
import { PickerHeader } from './PickerHeader';
import { PickerRow } from './PickerRow';

/** Lets the worker choose as what they work. */
export function SelectWorkRoleScreen() {
  const { t } = useTexts('clockIn');
  const navigate = useNavigate();
  const [search, setSearch] = useState('');
  return (
    <>
      <PickerHeader
        title={t('label-select-work-role')}
        placeholder={t('label-search-work-role')}
        search={search}
        onSearch={setSearch}
        onBack={() => navigate(-1)}
      />
      <WorkRoleRows search={search} />
    </>
  );
}

function WorkRoleRows({ search }: { search: string }) {
  const navigate = useNavigate();
  const state = useRouteState<ClockInRouteState>();
  // `origin` is the screen that gets the choice. Without one, the default clock-in route does.
  const { businessId, avaliableRoleNames, origin = ClockInRoute.Default } = state;
  const roles = useWorkerRolesByNames(businessId, avaliableRoleNames);
  const { list, listAll, isEmpty, isLoading, isReady } = roles;
  if (isLoading) return <ClockInLoadingScreen />;
  // The screen before loads the roles again when the worker goes back to it.
  if (!isReady) return <ErrorView showRefreshButton={false} height={200} />;
  // When none of the named roles is found, all roles in `listAll` are offered instead. A role
  // without a display name is searched and shown by its plain name.
  const found = (isEmpty ? listAll : list).filter(({ name, displayName = name }) =>
    matchesSearch(displayName, search),
  );
  // Choosing navigates to `origin` with a copy of the state, because stepping back in the history
  // couldn't carry the new role. The other fields, such as the location, survive the trip.
  return (
    <>
      {found.map(({ name, displayName = name, colorCode }) => (
        <PickerRow key={name} onClick={() => navigate(origin, { state: { ...state, workRoleName: name } })}>
          <WorkRoleSwatch color={colorCode} />
          {displayName}
        </PickerRow>
      ))}
      <FoundCount count={search ? found.length : undefined} />
    </>
  );
}
