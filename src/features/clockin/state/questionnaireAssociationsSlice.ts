/*
 * Keeps, by business, the questionnaires that it asks and the answers found for them. The add
 * actions each write one entry, and `Clear` empties both records for all businesses together.
 */
import { createSlice, type PayloadAction } from '@reduxjs/toolkit';
import { joinStore } from '../../../core/store/joinStore';
import type { QuestionnaireAnswer, QuestionnaireAssociation } from './questionnaireRecords';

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

/**
 * The actions have no `prepare` step, so the caller passes the business id and the finished entity
 * as one object.
 */
type OfBusiness<Entity> = PayloadAction<{ businessId: string; entity: Entity }>;

const questionnaireAssociationsSlice = createSlice({
  name: 'QuestionnaireAssociations',
  reducerPath: 'questionnaireAssociations',
  initialState,
  reducers: {
    // `entities` is still an Immer draft after destructuring, so writing to one of its keys
    // reaches the store. Assigning to the name itself would change only the local variable.
    Add({ entities }, { payload: { businessId, entity } }: OfBusiness<QuestionnaireAssociation[]>) {
      entities[businessId] = entity;
    },
    AddAnswers({ answersRecord }, { payload: { businessId, entity } }: OfBusiness<StoredAnswers>) {
      answersRecord[businessId] = entity;
    },
    AddAnswersEmpty({ answersRecord }, { payload }: PayloadAction<{ businessId: string }>) {
      // The key must remain, since its presence is what tells a finished lookup from one not made.
      answersRecord[payload.businessId] = {};
    },
    Clear: () => initialState,
  },
});

export const selectQuestionnaireAssociations = joinStore(questionnaireAssociationsSlice);

export const {
  Add: addQuestionnaireAssociations,
  AddAnswers: addQuestionnaireAnswers,
  AddAnswersEmpty: addQuestionnaireAnswersEmpty,
  Clear: clearQuestionnaireAssociations,
} = questionnaireAssociationsSlice.actions;
