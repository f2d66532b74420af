import type { PayloadAction } from '@reduxjs/toolkit';

/**
 * For the many actions that only replace one field of their slice, one line each:
 *
 *   const set = fieldSetter<RosterState>();
 *   reducers: { SET_PAGE_SIZE: set('pageSize') }    // payload: 12
 */
export const fieldSetter =
  <State>() =>
  <Field extends keyof State>(field: Field) =>
  (state: State, { payload }: PayloadAction<State[Field]>) => {
    state[field] = payload;
  };
