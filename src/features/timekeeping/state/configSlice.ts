import { createSlice, type PayloadAction } from '@reduxjs/toolkit';
import { joinStore } from '../../../core/store/joinStore';
import { FetchingStatus } from '../../../core/vocabulary/FetchingStatus';
import type { LocationTAConfig } from '../shared/LocationTAConfig';

interface ConfigState {
  /** By business id. */
  entities: Record<string, { fetchingStatus: FetchingStatus; attributes?: LocationTAConfig }>;
}

const initialState: ConfigState = { entities: {} };

type OfBusiness<More = unknown> = PayloadAction<{ businessId: string } & More>;

/** Until the new rules are here, those of the last load hold. */
const setStatus =
  (fetchingStatus: FetchingStatus) =>
  ({ entities }: ConfigState, { payload: { businessId } }: OfBusiness) => {
    entities[businessId] = { ...entities[businessId], fetchingStatus };
  };

export const configSlice = createSlice({
  name: 'Config',
  reducerPath: 'config',
  initialState,
  reducers: {
    FetchInit: setStatus(FetchingStatus.Fetching),
    FetchSuccess({ entities }, { payload }: OfBusiness<{ attributes?: LocationTAConfig }>) {
      const { businessId, attributes } = payload;
      entities[businessId] = { fetchingStatus: FetchingStatus.Success, attributes };
    },
    FetchFailure: setStatus(FetchingStatus.Failure),
  },
});

export const selectConfig = joinStore(configSlice);

export const {
  FetchInit: configFetchInit,
  FetchSuccess: configFetchSuccess,
  FetchFailure: configFetchFailure,
} = configSlice.actions;
