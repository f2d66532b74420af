export interface Questionnaire {
  questionnaireId: string;
  name?: string;
  description?: string;
  version: number;
  options?: {
    /** Answers are reviewed before they are sent. */
    showSummary?: boolean;
  };
  questions: Question[];
}

export interface Question {
  questionId: string;
  numbering?: boolean;
  questionType: 'Acknowledge' | 'SingleChoice';
  /** HTML with links to the footnotes. */
  questionText: string;
  footnotes?: { key: string; title: string; text: string }[];
  options: QuestionOption[];
}

export interface QuestionOption {
  label: string;
  value?: string;
  questionOptionId: string;
  /** The text "true" marks the preselected option. */
  defaultAnswer?: string;
  /** HTML shown when the option is chosen. */
  confirmationText?: string;
  options?: {
    /** Choosing this option cancels the clock-in and calls for a manager. */
    cancelAction?: boolean;
  };
}

export interface QuestionnaireAnswer {
  questionId: string;
  value: string;
}

export interface QuestionnaireSubmission {
  answers: QuestionnaireAnswer[];
  complete: true;
  dayOfTheYear: number;
  endTime: number;
  questionnaireAssociationId: string;
  sequence: 0;
  startTime: number;
  version: number;
  workerId: string;
  year: number;
}

/** When a location asks which questionnaire. */
export interface QuestionnaireAssociation {
  associationId: string;
  questionnaireId: string;
  cond: ('Action:ClockIn' | 'Action:ClockOut' | 'Frequency:OncePerDay')[];
}
