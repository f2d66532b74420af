/*
 * Keeps for each business which questionnaires it asks and the answers found for them. Each add
 * action replaces the entry of one business and leaves the others alone; clearing drops them all.
 * An absent answers entry is distinct from an empty one, which records that the lookup is done.
 */
import { createAction, createReducer } from '@reduxjs/toolkit';
import type { QuestionnaireAnswer, QuestionnaireAssociation } from './questionnaireRecords';

declare module '../../../core/store/rootState' {
  interface RootState {
    questionnaireAssociations: QuestionnaireAssociationsState;
  }
}

/**
 * There is one such record for a business, so storing answers to a second questionnaire replaces
 * those to the first.
 */
interface StoredAnswers {
  list: QuestionnaireAnswer[];
  questionnaireId: string;
  needsReview?: boolean;
}

/** Both by business id. */
interface QuestionnaireAssociationsState {
  entities: Record<string, QuestionnaireAssociation[]>;
  /** An empty record: today's answers have been looked up, and there are none to keep. */
  answersRecord: Record<string, Partial<StoredAnswers>>;
}

const initialState: QuestionnaireAssociationsState = { entities: {}, answersRecord: {} };

export const addQuestionnaireAssociations = createAction(
  'QuestionnaireAssociations/Add',
  (businessId: string, entity: QuestionnaireAssociation[]) => ({ payload: { businessId, entity } }),
);
/**
 * Gathers the loose arguments into `entity`, which the reducer stores unchanged. Without the last
 * argument `needsReview` is undefined.
 */
export const addQuestionnaireAnswers = createAction(
  'QuestionnaireAssociations/AddAnswers',
  (businessId: string, list: QuestionnaireAnswer[], questionnaireId: string, needsReview?: boolean) => ({
    payload: { businessId, entity: { list, questionnaireId, needsReview } },
  }),
);
export const addQuestionnaireAnswersEmpty = createAction(
  'QuestionnaireAssociations/AddAnswersEmpty',
  (businessId: string) => ({ payload: { businessId } }),
);
export const clearQuestionnaireAssociations = createAction('QuestionnaireAssociations/Clear');

export const questionnaireAssociationsReducer = createReducer(initialState, (builder) =>
  builder
    .addCase(addQuestionnaireAssociations, (state, { payload }) => {
      // Replaces the list, does not merge: two associations stored after three leave two.
      state.entities[payload.businessId] = payload.entity;
    })
    .addCase(addQuestionnaireAnswers, (state, { payload }) => {
      state.answersRecord[payload.businessId] = payload.entity;
    })
    .addCase(addQuestionnaireAnswersEmpty, (state, { payload }) => {
      // Drops earlier answers but keeps the key. Deleting the key would make the business look as
      // if nothing had been looked up.
      state.answersRecord[payload.businessId] = {};
    })
    .addCase(clearQuestionnaireAssociations, () => initialState),
);
