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

export const configSlice = createSlice({
  name: 'Config',
  reducerPath: 'config',
  initialState,
  reducers: {
    // Keeps what is known of a location, also that its rules have failed to load: a screen that showed a loader instead
    // would be drawn anew after it, and ask again without end.
    FetchInit({ entities }, { payload: { businessId } }: OfBusiness) {
      entities[businessId] ??= { fetchingStatus: FetchingStatus.Fetching };
    },
    FetchSuccess({ entities }, { payload }: OfBusiness<{ attributes?: LocationTAConfig }>) {
      const { businessId, attributes } = payload;
      entities[businessId] = { fetchingStatus: FetchingStatus.Success, attributes };
    },
    /** Keeps the rules of the last load: they hold until new ones are there. */
    FetchFailure({ entities }, { payload: { businessId } }: OfBusiness) {
      entities[businessId] = { ...entities[businessId], fetchingStatus: FetchingStatus.Failure };
    },
  },
});

export const selectConfig = joinStore(configSlice);

export const {
  FetchInit: configFetchInit,
  FetchSuccess: configFetchSuccess,
  FetchFailure: configFetchFailure,
} = configSlice.actions;
