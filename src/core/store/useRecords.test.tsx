/*
 * Renders the hook against a small Redux store and logs what each draw returns, so that a needless
 * draw shows up in the final list just as a missing one does.
 */
import { configureStore, createSlice, type PayloadAction } from '@reduxjs/toolkit';
import { Provider } from 'react-redux';
import { expect, test } from 'vitest';
import { renderHook } from 'vitest-browser-react';
import { useRecord } from './useRecords';

type Names = Record<string, string | undefined>;

const { reducer, actions } = createSlice({
  name: 'names',
  initialState: { one: 'Ada', two: 'Luis' } as Names,
  reducers: { rename: (names, { payload }: PayloadAction<Names>) => ({ ...names, ...payload }) },
});
const readNames = (state: object) => (state as { names: Names }).names;

test('a record is drawn again when it changes or goes, and not with its neighbours', async () => {
  const store = configureStore({ reducer: { names: reducer } });
  const drawn: unknown[] = [];
  const { act } = await renderHook(() => drawn.push(useRecord(readNames, 'one')), {
    wrapper: ({ children }) => <Provider store={store}>{children}</Provider>,
  });
  // Changes to `two` must add nothing to the log. `{ one: undefined }` keeps the key without a
  // record; `useRecords` drops it, so `useRecord` gives undefined.
  for (const change of [{ two: 'Noa' }, { one: 'Priya' }, { two: 'Dana' }, { one: undefined }]) {
    await act(() => void store.dispatch(actions.rename(change)));
  }
  expect(drawn).toEqual(['Ada', 'Priya', undefined]);
});
