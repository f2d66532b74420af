/*
 * Runs the slice's actions in a row to check that a loaded location stays as it was when its next
 * load starts.
 */
import { expect, test } from 'vitest';
import { configFetchInit, configFetchSuccess, configSlice } from './configSlice';

test('a location keeps its rules while they load anew, and so do the others', () => {
  const loaded = [
    configFetchSuccess({ businessId: 'here', attributes: { decimalScale: 2 } }),
    configFetchSuccess({ businessId: 'there', attributes: {} }),
  ];
  const { entities } = [...loaded, configFetchInit({ businessId: 'here' })].reduce(
    configSlice.reducer,
    configSlice.getInitialState(),
  );
  // `here` has an entry by then, so `??=` leaves its status at Success too.
  expect(entities).toEqual({
    here: { fetchingStatus: 'Success', attributes: { decimalScale: 2 } },
    there: { fetchingStatus: 'Success', attributes: {} },
  });
});
