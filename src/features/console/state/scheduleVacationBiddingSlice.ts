import { createSlice } from '@reduxjs/toolkit';
import { joinStore } from '../../../core/store/apiLayers';
import { fieldSetter } from '../../../core/store/fieldSetter';

declare module '../../../core/store/rootState' {
  interface RootState {
    scheduleVacationBidding: ScheduleVacationBiddingState;
  }
}

export type VacationBiddingView = 'BidsList';

interface ScheduleVacationBiddingState {
  viewState: VacationBiddingView;
  auction?: unknown;
}

const initialState: ScheduleVacationBiddingState = { viewState: 'BidsList' };

const set = fieldSetter<ScheduleVacationBiddingState>();

export const scheduleVacationBiddingSlice = createSlice({
  name: 'ScheduleVacationBidding',
  initialState,
  reducers: { SET_AUCTION: set('auction') },
});

joinStore({ reducerPath: 'scheduleVacationBidding', reducer: scheduleVacationBiddingSlice.reducer });
