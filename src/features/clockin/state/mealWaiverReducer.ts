/*
 * Keeps whether the meal waiver is to be shown and which type was chosen, until `clearAnswers`
 * resets both.
 */
import { createAction, createReducer } from '@reduxjs/toolkit';
import { fieldSetter } from '../../../core/store/fieldSetter';
import type { WaiverType } from '../../timekeeping/shared/clockRecords';
import { clearAnswers } from './clearAnswers';

declare module '../../../core/store/rootState' {
  interface RootState {
    mealWaiver: MealWaiverState;
  }
}

interface MealWaiverState {
  showMealWaiver: boolean;
  waiverType?: WaiverType;
}

/**
 * Has no `waiverType`, so that going back to this object also forgets an earlier choice; setting
 * only `showMealWaiver` to false would keep it.
 */
const initialState: MealWaiverState = { showMealWaiver: false };

export const setShowMealWaiver = createAction<boolean>('SetShowMealWaiver');
export const setWaiverType = createAction<WaiverType>('SetWaiverType');

const set = fieldSetter<MealWaiverState>();

export const mealWaiverReducer = createReducer(initialState, (builder) =>
  builder
    .addCase(setShowMealWaiver, set('showMealWaiver'))
    .addCase(setWaiverType, set('waiverType'))
    .addCase(clearAnswers, () => initialState),
);
