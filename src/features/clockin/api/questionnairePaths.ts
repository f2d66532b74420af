import { buildQuery } from '../../../core/rest/buildQuery';

export const describeQuestionnaireAssociations = (businessId: string) =>
  `ta/config/questionnaire/associations?${buildQuery({ businessId })}`;

/** Of the answers that a worker has given on a day. */
export const describeSurveys = (workerId: string, year: number, dayOfTheYear: number) =>
  `questionnaires/survey?${buildQuery({ workerId, year, dayOfTheYear })}`;
