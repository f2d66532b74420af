import { expect, test } from 'vitest';
import { createStore } from '../../src/shell/store/createStore';
import { startStandInApi } from '../api/testApi';
import { people } from '../records/people';
import { loadApiLayers } from './apiLayers';

const calls = (await loadApiLayers()).flatMap(({ name: layer, endpoints }) =>
  endpoints.map((endpoint) => ({ layer, ...endpoint })),
);

test.each(calls)('the stand-in API answers the example of $layer: $name', async ({ call, example }) => {
  startStandInApi();
  const { dispatch } = createStore({ sessionId: people[1]?.sessionId, locationId: 'loc-pier' });
  const { data, error } = await call(dispatch, example);
  expect(error).toBeUndefined();
  expect(data).toBeDefined();
});
