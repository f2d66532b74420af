/*
 * Keeps the auction of vacation bidding, which `SET_AUCTION` fills, and a view that stays at its
 * one possible value, as no action here changes it. Importing the module joins the slice to the
 * store.
 */
import { createSlice } from '@reduxjs/toolkit';
import { fieldSetter } from '../../../core/store/fieldSetter';
import { joinStore } from '../../../core/store/joinStore';

export type VacationBiddingView = 'BidsList';

interface ScheduleVacationBiddingState {
  viewState: VacationBiddingView;
  auction?: unknown;
}

const initialState: ScheduleVacationBiddingState = { viewState: 'BidsList' };

const set = fieldSetter<ScheduleVacationBiddingState>();

export const scheduleVacationBiddingSlice = createSlice({
  name: 'ScheduleVacationBidding',
  reducerPath: 'scheduleVacationBidding',
  initialState,
  reducers: { SET_AUCTION: set('auction') },
});

joinStore(scheduleVacationBiddingSlice);
