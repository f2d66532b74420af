/*
 * Keeps the pay period types under `payPeriodsTypes`. The payload of `PayPeriodsTypes/SET`
 * replaces the whole state, so callers pass `{ list }` and not the bare list.
 */
import { createSlice, type PayloadAction } from '@reduxjs/toolkit';
import { joinStore } from '../../../core/store/joinStore';

const initialState: { list: unknown[] } = { list: [] };

const payPeriodsTypesSlice = createSlice({
  name: 'PayPeriodsTypes',
  reducerPath: 'payPeriodsTypes',
  initialState,
  reducers: { SET: (_state, { payload }: PayloadAction<typeof initialState>) => payload },
});

joinStore(payPeriodsTypesSlice);

export const { SET: setPayPeriodTypes } = payPeriodsTypesSlice.actions;
