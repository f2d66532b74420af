/*
 * Holds the questionnaires of two sample businesses and the list of submitted answers, both as
 * module-level arrays. An entry ties a business to an association, which carries the conditions
 * for asking, and to the questionnaire itself. `surveys` starts empty and is filled by the handler
 * that takes submissions. `createClockinRecords` passes on these same arrays, not copies, so
 * answers outlast a new set of records for as long as the module stays loaded.
 */
import type {
  Questionnaire,
  QuestionnaireAssociation,
  QuestionnaireSubmission,
} from '../../../src/features/clockin/state/questionnaireRecords';

/**
 * Both parts carry a `questionnaireId`, and the two must agree: the handlers search by the id on
 * the association, then send the questionnaire next to it.
 */
interface AskedQuestionnaire {
  /**
   * Compared exactly with the id in the query: `loc-rhein` finds the health check, while
   * `loc-pier` has no entry and gets an empty list.
   */
  businessId: string;
  /**
   * Its `associationId` should be unique, since a submission is matched to the first entry that
   * has it.
   */
  association: QuestionnaireAssociation;
  questionnaire: Questionnaire;
}

/** Rheinufer asks about people's health when they come, Sunset Avenue about the till when they go. */
export const questionnaires: AskedQuestionnaire[] = [
  {
    businessId: 'loc-rhein',
    association: {
      associationId: 'asked-health',
      questionnaireId: 'health',
      cond: ['Action:ClockIn', 'Frequency:OncePerDay'],
    },
    questionnaire: {
      questionnaireId: 'health',
      name: 'Health check',
      description: 'For everybody who handles food.',
      version: 3,
      options: { showSummary: true },
      questions: [
        {
          questionId: 'symptoms',
          numbering: true,
          questionType: 'SingleChoice',
          questionText: 'Have you had any of <a href="#symptoms">these symptoms</a> since yesterday?',
          footnotes: [{ key: 'symptoms', title: 'Symptoms', text: 'Fever, vomiting or a cut on your hand.' }],
          options: [
            {
              label: 'Yes',
              value: 'yes',
              questionOptionId: 'symptoms-yes',
              confirmationText: 'A manager has to <strong>clock you in</strong>.',
              options: { cancelAction: true },
            },
            { label: 'No', value: 'no', questionOptionId: 'symptoms-no' },
          ],
        },
        {
          questionId: 'hygiene',
          numbering: true,
          questionType: 'Acknowledge',
          questionText: 'What have you done?',
          options: [
            { label: 'I have washed my hands', value: 'hands', questionOptionId: 'hygiene-hands' },
            { label: 'I have tied up my hair', value: 'hair', questionOptionId: 'hygiene-hair' },
          ],
        },
      ],
    },
  },
  {
    businessId: 'loc-sunset',
    association: { associationId: 'asked-till', questionnaireId: 'till', cond: ['Action:ClockOut'] },
    questionnaire: {
      questionnaireId: 'till',
      name: 'Before you go',
      version: 1,
      questions: [
        {
          questionId: 'till',
          questionType: 'SingleChoice',
          questionText: 'Is the till locked?',
          options: [
            { label: 'Yes', value: 'yes', questionOptionId: 'till-yes', defaultAnswer: 'true' },
            { label: 'No', value: 'no', questionOptionId: 'till-no' },
          ],
        },
      ],
    },
  },
];

/** What has been answered today. */
export const surveys: (QuestionnaireSubmission & { questionnaireId?: string })[] = [];
