/*
 * Keeps the questionnaire being asked, the state of its loading, and the answers given until their
 * punch. Loading goes from init to success or failure, and only success changes the questionnaire.
 * The submission is separate from this: it can be set and forgotten while the questionnaire stays
 * loaded.
 */
import { createAction, createReducer } from '@reduxjs/toolkit';
import { fieldSetter } from '../../../core/store/fieldSetter';
import { FetchingStatus } from '../../../core/vocabulary/FetchingStatus';
import { clearAnswers } from './clearAnswers';
import type { Questionnaire, QuestionnaireSubmission } from './questionnaireRecords';

declare module '../../../core/store/rootState' {
  interface RootState {
    questionnaire: QuestionnaireState;
  }
}

interface QuestionnaireState {
  /**
   * Tells about loading the questionnaire, not about sending the submission.
   */
  fetchingStatus: FetchingStatus;
  /** An empty record until one is loaded. */
  questionnaire: Partial<Questionnaire>;
  /** The answers wait here for the punch that they belong to. */
  submission: { record: QuestionnaireSubmission; isInvalid?: boolean } | null;
  fetchedSubmissions: null;
}

const initialState: QuestionnaireState = {
  fetchingStatus: FetchingStatus.Initial,
  questionnaire: {},
  submission: null,
  fetchedSubmissions: null,
};

/**
 * Leaves an earlier questionnaire in place, as failure does, so a filled `questionnaire` alone
 * does not mean that the latest load succeeded.
 */
export const questionnaireFetchInit = createAction('Questionnaire/FetchInit');
export const questionnaireFetchSuccess = createAction<Questionnaire>('Questionnaire/FetchSuccess');
export const questionnaireFetchFailure = createAction('Questionnaire/FetchFailure');
/**
 * Wraps both arguments in the shape of the `submission` field, so that the payload can be stored
 * as it is.
 */
export const setQuestionnaireSubmission = createAction(
  'Questionnaire/SetSubmission',
  (record: QuestionnaireSubmission, isInvalid?: boolean) => ({ payload: { record, isInvalid } }),
);
/**
 * Resets everything, the loaded questionnaire and its status included, whereas `clearAnswers`
 * drops only the submission.
 */
export const clearQuestionnaire = createAction('Questionnaire/Clear');

const set = fieldSetter<QuestionnaireState>();

export const questionnaireReducer = createReducer(initialState, (builder) =>
  builder
    .addCase(questionnaireFetchInit, (state) => ({ ...state, fetchingStatus: FetchingStatus.Fetching }))
    .addCase(questionnaireFetchSuccess, (state, { payload: questionnaire }) => ({
      ...state,
      questionnaire,
      fetchingStatus: FetchingStatus.Success,
    }))
    .addCase(questionnaireFetchFailure, (state) => ({ ...state, fetchingStatus: FetchingStatus.Failure }))
    .addCase(setQuestionnaireSubmission, set('submission'))
    .addCase(clearAnswers, (state) => ({ ...state, submission: null }))
    .addCase(clearQuestionnaire, () => initialState),
);
