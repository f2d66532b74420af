/*
 * Runs each action that edits the selected bids on the list A, B, C and compares the order that is
 * left, as the place in the list is the bid's rank.
 */
import { expect, test } from 'vitest';
import { scheduleShiftBiddingSlice } from './scheduleShiftBiddingSlice';

const { reducer, actions } = scheduleShiftBiddingSlice;
const bid = (locationId: string) => ({ ruleInstanceId: 'rule', locationId });

test.each([
  { action: actions.REORDER_SELECT_SHIFT_BIDS(0, 2), order: 'BCA' },
  { action: actions.REORDER_SELECT_SHIFT_BIDS(2, 0), order: 'CAB' },
  { action: actions.SWAP_SELECT_SHIFT_BIDS(0, 2), order: 'CBA' },
  { action: actions.REMOVE_SELECT_SHIFT_BID(bid('B')), order: 'AC' },
  { action: actions.SELECT_SHIFT_BID(bid('D')), order: 'ABCD' },
])('$action.type leaves the bids in the order $order', ({ action, order }) => {
  // Passing `undefined` starts from the slice's initial state, so no row sees the bids of another.
  const selected = reducer(undefined, actions.SET_SELECTED_SHIFT_BIDS([...'ABC'].map(bid)));
  const { selectedShiftBids } = reducer(selected, action);
  expect(selectedShiftBids?.map(({ locationId }) => locationId).join('')).toBe(order);
});
