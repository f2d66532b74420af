import { createAction, createSlice } from '@reduxjs/toolkit';
import { fieldSetter } from '../../../core/store/fieldSetter';
import { joinStore } from '../../../core/store/joinStore';
import type { WaiverType } from '../../timekeeping/shared/clockRecords';
import { clearAnswers } from './clearAnswers';

interface MealWaiverState {
  showMealWaiver: boolean;
  waiverType?: WaiverType;
}

const initialState: MealWaiverState = { showMealWaiver: false };

export const setShowMealWaiver = createAction<boolean>('SetShowMealWaiver');
export const setWaiverType = createAction<WaiverType>('SetWaiverType');

const set = fieldSetter<MealWaiverState>();

const mealWaiverSlice = createSlice({
  name: 'mealWaiver',
  initialState,
  reducers: {},
  extraReducers: (builder) =>
    builder
      .addCase(setShowMealWaiver, set('showMealWaiver'))
      .addCase(setWaiverType, set('waiverType'))
      .addCase(clearAnswers, () => initialState),
});

export const selectMealWaiver = joinStore(mealWaiverSlice);
