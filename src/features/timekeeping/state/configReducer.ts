/*
 * Keeps the rules of each location in the store, together with how far their load has come. A load
 * begins with the init action and ends in success or failure, and each of them touches the entry
 * of its own business id alone. Only success writes rules; the other two carry over what is there.
 */
import { createAction, createReducer } from '@reduxjs/toolkit';
import { FetchingStatus } from '../../../core/vocabulary/FetchingStatus';
import type { LocationTAConfig } from '../shared/LocationTAConfig';

declare module '../../../core/store/rootState' {
  interface RootState {
    config: ConfigState;
  }
}

interface ConfigState {
  /** By business id. */
  entities: Record<string, { fetchingStatus: FetchingStatus; attributes?: LocationTAConfig }>;
}

const initialState: ConfigState = { entities: {} };

export const configFetchInit = createAction('Config/FetchInit', (businessId: string) => ({
  payload: { businessId },
}));
export const configFetchSuccess = createAction(
  'Config/FetchSuccess',
  (businessId: string, attributes?: LocationTAConfig) => ({ payload: { businessId, attributes } }),
);
export const configFetchFailure = createAction('Config/FetchFailure', (businessId: string) => ({
  payload: { businessId },
}));

export const configReducer = createReducer(initialState, (builder) =>
  builder
    .addCase(configFetchInit, (state, { payload: { businessId } }) => {
      // The rules of the last load hold until the new ones are here.
      state.entities[businessId] = { ...state.entities[businessId], fetchingStatus: FetchingStatus.Fetching };
    })
    .addCase(configFetchSuccess, (state, { payload: { businessId, attributes } }) => {
      // Replaces the whole entry: a success without `attributes` drops the rules of the load
      // before.
      state.entities[businessId] = { fetchingStatus: FetchingStatus.Success, attributes };
    })
    .addCase(configFetchFailure, (state, { payload: { businessId } }) => {
      // Without an earlier entry the spread adds nothing, and the status stands alone.
      state.entities[businessId] = { ...state.entities[businessId], fetchingStatus: FetchingStatus.Failure };
    }),
);
