/*
 * Renders small components around the shared hooks in an app with a simulated server, then checks
 * what they show and which requests went out. The tests of recovery start with a failing server or
 * a missing record, mend it through `api`, and ask again by a click. Others check that requests
 * are shared or held back.
 */
import { useState } from 'react';
import { expect, test } from 'vitest';
import { renderInApp } from '../../../../dev/api/renderInApp';
import type { StandInApi } from '../../../../dev/api/standInApi';
import { tap } from '../../../../dev/api/tap';
import { useMyLocationsSearch, useNearbyLocations } from './useBusinesses';
import { useLocationTAConfig } from './useLocationTAConfig';
import { useEnterpriseWorkerRoles } from './useWorkerRoles';

/**
 * Waiting comes first, so the button shows only once the wait has ended in a failure.
 */
function Tolerance() {
  const { isLoading, hasFailed, reload, lateClockInTolerance } = useLocationTAConfig('loc-sunset');
  if (isLoading) return 'Loading';
  return hasFailed ? (
    <button type="button" onClick={reload}>
      Reload
    </button>
  ) : (
    `${lateClockInTolerance} minutes`
  );
}

test.each([
  { trouble: 'a failure', break: (api: StandInApi) => api.conditions.push('500@v2/ta/config') },
  {
    trouble: 'an answer without rules',
    // Here the request itself gets no error. The hook must still report a failure, or the button
    // that the test looks for would not appear.
    break: ({ records }: StandInApi) => delete records.taConfigs['loc-sunset'],
  },
])('after $trouble the rules of a location can be asked for again', async (given) => {
  const { api, screen } = await renderInApp(<Tolerance />, 'luis', {}, given.break);
  const reload = screen.getByRole('button', { name: 'Reload' });
  await expect.element(reload).toBeVisible();
  // Both causes are mended before the click: the failing condition goes, and the location gets a
  // record with rules.
  api.conditions = [];
  api.records.taConfigs['loc-sunset'] = { lateClockInTolerance: 15 };
  await reload.click();
  await expect.element(screen.getByText('15 minutes')).toBeVisible();
});

test('the rules of a location come by themselves once the connection is back', async () => {
  const { api, screen } = await renderInApp(<Tolerance />, 'luis', {}, ({ conditions, records }) => {
    conditions.push('offline@v2/ta/config');
    records.taConfigs['loc-sunset'] = { lateClockInTolerance: 15 };
  });
  // `Tolerance` has no such text, so it comes from the app around it. This one click must bring
  // the rules without the component's own reload.
  const refresh = screen.getByText('Refresh');
  await expect.element(refresh).toBeVisible();
  api.conditions = [];
  await refresh.click();
  await expect.element(screen.getByText('15 minutes')).toBeVisible();
});

function Roles() {
  const { isLoading, isEmpty, getColor } = useEnterpriseWorkerRoles();
  if (isLoading) return 'Loading';
  return isEmpty ? 'No roles' : `Bakers are ${getColor('Baker')}`;
}

test.each([
  { answer: 'roles', shown: 'Bakers are #F2A33A' },
  { answer: 'no roles', change: ({ records }: StandInApi) => records.workRoles.splice(0), shown: 'No roles' },
  {
    answer: 'a failure',
    change: ({ conditions }: StandInApi) => conditions.push('500@workerRoles'),
    shown: 'No roles',
  },
])('the wait for work roles ends with $answer', async ({ change, shown }) => {
  // Two components use the hook at once, so that the count of requests below proves that they
  // share one. Their texts stand side by side without a space, which is why `shown` is expected
  // twice in a row.
  const roles = (
    <>
      <Roles />
      <Roles />
    </>
  );
  const { api, screen } = await renderInApp(roles, 'luis', {}, change);
  await expect.element(screen.getByText(shown + shown)).toBeVisible();
  // Also holds after the failure: it ends the wait as "No roles", and no second request has gone
  // out by then.
  expect(api.requests.filter(({ path }) => path === 'ta/config/workerRoles')).toHaveLength(1);
});

function Search() {
  const [text, setText] = useState('');
  const { list } = useMyLocationsSearch(text);
  return (
    <>
      <input onChange={({ target }) => setText(target.value)} />
      {list.map(({ displayName }) => displayName).join()}
    </>
  );
}

test('a search for locations goes out once the typing has paused', async () => {
  const { api, screen } = await renderInApp(<Search />);
  // Each fill replaces the whole text, so the hook gets three values in quick succession.
  for (const text of ['p', 'pi', 'pier']) await screen.getByRole('textbox').fill(text);
  await expect.element(screen.getByText('Pier Street')).toBeVisible();
  const searches = api.requests.filter(({ path }) => path === 'ta/timesheets/me/locations');
  // The lengths of the lists must match too, so a search for "p" or "pi" would fail the test.
  expect(searches).toMatchObject([{ query: { search: 'pier', size: '14' } }]);
});

function Nearby() {
  const { list, hasFailed, reload } = useNearbyLocations('loc-pier');
  // Locations that have come win over a failure, so the button stands only for an empty list.
  if (list.length) return `${list.length} locations`;
  return hasFailed && <button type="button" onClick={reload} />;
}

test('locations that have not come can be asked for again', async () => {
  const { api, screen } = await renderInApp(<Nearby />, 'luis', {}, ({ conditions }) => {
    conditions.push('500@nearByLocations');
  });
  await expect.element(screen.getByRole('button')).toBeInTheDocument();
  api.conditions = [];
  await tap(screen.getByRole('button'));
  await expect.element(screen.getByText('2 locations')).toBeVisible();
});
