import { buildQuery } from '../../../core/rest/buildQuery';

export const describeQuestionnaireAssociations = (businessId: string) =>
  `ta/config/questionnaire/associations?${buildQuery({ businessId })}`;

/** The path to what a worker has answered on a day. */
export const describeSurveys = (workerId: string, year: number, dayOfTheYear: number) =>
  `questionnaires/survey?${buildQuery({ workerId, year, dayOfTheYear })}`;
