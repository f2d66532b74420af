/*
 * Keeps the pay period types in the store under `payPeriodsTypes`, starting with an empty list.
 * The action creator wraps the list into the shape of the state, so the reducer can return the
 * payload as the whole new state.
 */
import { createAction, createReducer } from '@reduxjs/toolkit';
import { joinStore } from '../../../core/store/apiLayers';

declare module '../../../core/store/rootState' {
  interface RootState {
    payPeriodsTypes: PayPeriodsTypesState;
  }
}

interface PayPeriodsTypesState {
  list: unknown[];
}

const initialState: PayPeriodsTypesState = { list: [] };

export const setPayPeriodTypes = createAction('PayPeriodsTypes/SET', (list: unknown[]) => ({
  payload: { list },
}));

export const payPeriodsTypesReducer = createReducer(initialState, (builder) =>
  builder.addCase(setPayPeriodTypes, (_state, { payload }) => payload),
);

joinStore({ reducerPath: 'payPeriodsTypes', reducer: payPeriodsTypesReducer });
