/*
 * Keeps the chosen type of meal waiver until `clearAnswers` empties the state.
 */
import { createAction, createSlice } from '@reduxjs/toolkit';
import { fieldSetter } from '../../../core/store/fieldSetter';
import { joinStore } from '../../../core/store/joinStore';
import type { WaiverType } from '../../timekeeping/shared/clockRecords';
import { clearAnswers } from './clearAnswers';

interface MealWaiverState {
  waiverType?: WaiverType;
}

const initialState: MealWaiverState = {};

/**
 * Created outside the slice to have the plain type `SetWaiverType`; a case under `reducers` would
 * get the prefix `mealWaiver/`. That is why it is handled in `extraReducers`.
 */
export const setWaiverType = createAction<WaiverType>('SetWaiverType');

const mealWaiverSlice = createSlice({
  name: 'mealWaiver',
  initialState,
  reducers: {},
  extraReducers: (builder) =>
    builder
      .addCase(setWaiverType, fieldSetter<MealWaiverState>()('waiverType'))
      .addCase(clearAnswers, () => initialState),
});

export const selectMealWaiver = joinStore(mealWaiverSlice);
