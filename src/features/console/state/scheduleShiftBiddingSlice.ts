/*
 * Keeps the state of shift bidding: the bids on offer, the view, the limits on roles and
 * locations, and the worker's own ranked selection. Many actions come from `fieldSetter`, one
 * field each. The others edit `selectedShiftBids`, where the place in the array is the rank, so
 * they must keep the order of the bids they don't touch. The slice joins the store when this
 * module is first imported.
 */
import { createSlice, type PayloadAction } from '@reduxjs/toolkit';
import { fieldSetter } from '../../../core/store/fieldSetter';
import { joinStore } from '../../../core/store/joinStore';

export type ShiftBiddingView = 'filters' | 'patterns' | 'selected' | 'assigned' | 'cart' | 'submitted';

interface ShiftBid {
  ruleInstanceId: string;
  locationId: string;
  [field: string]: unknown;
}

interface ScheduleShiftBiddingState {
  preference: { daysOfWeek: unknown[]; keyword: string; locations: unknown[]; workRoles: unknown[] };
  viewState: ShiftBiddingView;
  shiftBids: ShiftBid[];
  auction?: unknown;
  allowedRoleIds?: string[];
  allowedLocationIds?: string[];
  /** The one that the worker likes best comes first. */
  selectedShiftBids?: ShiftBid[];
  initialSelectedShiftBids?: ShiftBid[];
  nextAssociation?: unknown;
}

const initialState: ScheduleShiftBiddingState = {
  preference: { daysOfWeek: [], keyword: '', locations: [], workRoles: [] },
  viewState: 'filters',
  shiftBids: [],
};

const set = fieldSetter<ScheduleShiftBiddingState>();

export const scheduleShiftBiddingSlice = createSlice({
  name: 'ScheduleShiftBidding',
  reducerPath: 'scheduleShiftBidding',
  initialState,
  reducers: {
    SET_AUCTION: set('auction'),
    SET_SHIFT_BIDS: set('shiftBids'),
    SET_PREFERENCE: set('preference'),
    SET_VIEW_STATE: set('viewState'),
    SET_ALLOWED_ROLE_IDS: set('allowedRoleIds'),
    SET_ALLOWED_LOCATION_IDS: set('allowedLocationIds'),
    SET_SELECTED_SHIFT_BIDS: set('selectedShiftBids'),
    SET_INITIAL_SELECTED_SHIFT_BIDS: set('initialSelectedShiftBids'),
    SET_ASSOCIATION: set('nextAssociation'),

    // A new bid goes to the end and so ranks last. The same bid sent twice is listed twice, and
    // one removal then takes out both.
    SELECT_SHIFT_BID(state, { payload: shiftBid }: PayloadAction<ShiftBid>) {
      state.selectedShiftBids = [...(state.selectedShiftBids ?? []), shiftBid];
    },
    REMOVE_SELECT_SHIFT_BID(state, { payload: shiftBid }: PayloadAction<ShiftBid>) {
      // Rule and location together identify a bid. A difference in either is enough to stay, so
      // removing a rule's bid at one location keeps its bids at others.
      const isOther = (bid: ShiftBid) =>
        bid.ruleInstanceId !== shiftBid.ruleInstanceId || bid.locationId !== shiftBid.locationId;
      state.selectedShiftBids = (state.selectedShiftBids ?? []).filter(isOther);
    },
    SWAP_SELECT_SHIFT_BIDS: {
      prepare: (index1: number, index2: number) => ({ payload: { index1, index2 } }),
      reducer(state, { payload: { index1, index2 } }: PayloadAction<{ index1: number; index2: number }>) {
        const { selectedShiftBids: bids = [] } = state;
        const [first, second] = [bids[index1], bids[index2]];
        // An index outside the list leaves the order alone instead of writing `undefined` into it.
        if (first && second) [bids[index1], bids[index2]] = [second, first];
      },
    },
    REORDER_SELECT_SHIFT_BIDS: {
      prepare: (startIndex: number, endIndex: number) => ({ payload: { startIndex, endIndex } }),
      reducer(
        state,
        { payload: { startIndex, endIndex } }: PayloadAction<{ startIndex: number; endIndex: number }>,
      ) {
        // The end index counts in the list after the removal. From ABC, moving 0 to 2 first leaves
        // BC and then inserts A at 2, which gives BCA. A start index past the end removes nothing,
        // so nothing is inserted.
        const moved = state.selectedShiftBids?.splice(startIndex, 1) ?? [];
        state.selectedShiftBids?.splice(endIndex, 0, ...moved);
      },
    },
  },
});

joinStore(scheduleShiftBiddingSlice);
