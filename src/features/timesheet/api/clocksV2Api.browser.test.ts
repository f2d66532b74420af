import { expect, test } from 'vitest';
import { startStandInApi } from '../../../../dev/api/testApi';
import { createStore } from '../../../shell/store/createStore';
import { clocksV2Api } from './clocksV2Api';

const { searchLocations } = clocksV2Api.endpoints;

test('a search names its worker safely and starts with ten places', async () => {
  const api = startStandInApi();
  // Unescaped, the slash and the question mark would split the path. A size of 0 counts as none
  // and becomes 10.
  const search = { workerId: 'a/b?c', search: 'pier', size: 0 };
  await createStore({}).dispatch(searchLocations.initiate(search));
  expect(api.requests[0]).toMatchObject({
    path: 'ta/timesheets/a%2Fb%3Fc/locations',
    query: { search: 'pier', page: '0', size: '10' },
  });
});
