/*
 * Runs a row of actions through the reducer, from its initial state, to check that a new load of
 * one location changes nothing but that location's status.
 */
import { expect, test } from 'vitest';
import { configFetchInit, configFetchSuccess, configReducer } from './configReducer';

test('a location keeps its rules while they load anew, and so do the others', () => {
  const loaded = [configFetchSuccess('here', { decimalScale: 2 }), configFetchSuccess('there', {})];
  const { entities } = [...loaded, configFetchInit('here')].reduce(
    configReducer,
    configReducer.getInitialState(),
  );
  expect(entities).toEqual({
    here: { fetchingStatus: 'Fetching', attributes: { decimalScale: 2 } },
    there: { fetchingStatus: 'Success', attributes: {} },
  });
});
