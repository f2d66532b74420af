/*
 * Keeps one loaded questionnaire with its loading state, and beside it the answers that wait for a
 * punch. The fetch actions touch only the first two, `SetSubmission` and `clearAnswers` only the
 * answers, and `Clear` resets all of them.
 */
import { createSlice, type PayloadAction } from '@reduxjs/toolkit';
import { fieldSetter } from '../../../core/store/fieldSetter';
import { joinStore } from '../../../core/store/joinStore';
import { FetchingStatus } from '../../../core/vocabulary/FetchingStatus';
import { clearAnswers } from './clearAnswers';
import type { Questionnaire, QuestionnaireSubmission } from './questionnaireRecords';

interface QuestionnaireState {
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
 * `SetSubmission` has no `prepare` step, so its payload must already be the whole `{ record,
 * isInvalid }` object.
 */
const set = fieldSetter<QuestionnaireState>();

const questionnaireSlice = createSlice({
  name: 'Questionnaire',
  reducerPath: 'questionnaire',
  initialState,
  reducers: {
    FetchInit(state) {
      state.fetchingStatus = FetchingStatus.Fetching;
    },
    // Questionnaire and status change in one action, so no render sees `Success` with the previous
    // questionnaire.
    FetchSuccess(state, { payload }: PayloadAction<Questionnaire>) {
      state.questionnaire = payload;
      state.fetchingStatus = FetchingStatus.Success;
    },
    FetchFailure(state) {
      state.fetchingStatus = FetchingStatus.Failure;
    },
    SetSubmission: set('submission'),
    Clear: () => initialState,
  },
  // `clearAnswers` is an action shared between slices and not made by this one, hence a case
  // outside `reducers`.
  extraReducers: (builder) =>
    builder.addCase(clearAnswers, (state) => {
      // The questionnaire stays loaded, so it can be answered again without being fetched anew.
      state.submission = null;
    }),
});

export const selectQuestionnaire = joinStore(questionnaireSlice);

export const {
  FetchInit: questionnaireFetchInit,
  FetchSuccess: questionnaireFetchSuccess,
  FetchFailure: questionnaireFetchFailure,
  SetSubmission: setQuestionnaireSubmission,
  Clear: clearQuestionnaire,
} = questionnaireSlice.actions;
