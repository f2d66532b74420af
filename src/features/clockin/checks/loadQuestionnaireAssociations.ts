import { moment } from '../../../core/dates/moment';
import type { ApiClient } from '../../../core/rest/ApiClient';
import type { ApiErrorBody } from '../../../core/rest/apiRecords';
import {
  fetchQuestionnaire,
  fetchQuestionnaireAssociations,
  fetchSurveys,
  type Survey,
} from '../api/clockinCalls';
import type { Questionnaire } from '../state/questionnaireRecords';

/** The questionnaires that a location still asks for today, and answers of today that need a manager. */
export async function loadQuestionnaireAssociations(api: ApiClient, businessId: string, workerId: string) {
  const today = moment();
  const [associations, surveys] = await Promise.all([
    fetchQuestionnaireAssociations(api, businessId),
    fetchSurveys(api, workerId, today.year(), today.dayOfYear()),
  ]);
  const answeredIds = [...new Set(surveys.map(({ questionnaireId }) => questionnaireId))];
  const questionnaires = await Promise.all(
    answeredIds.map((id) => fetchQuestionnaire(api, id).catch(passMissing)),
  );
  return {
    associations: associations.filter(
      ({ cond, questionnaireId }) =>
        !cond.includes('Frequency:OncePerDay') || !answeredIds.includes(questionnaireId),
    ),
    surveyToReview: surveys.findLast((survey) =>
      cancelsClockIn(survey, questionnaires[answeredIds.indexOf(survey.questionnaireId)]),
    ),
  };
}

/** A questionnaire may be withdrawn during the day: that must not keep people from working. */
function passMissing(error: unknown) {
  if ((error as Partial<ApiErrorBody>).status === 404) return undefined;
  throw error;
}

function cancelsClockIn({ answers }: Survey, questionnaire?: Questionnaire) {
  return answers.some(({ questionId, value }) => {
    const question = questionnaire?.questions?.find((one) => one.questionId === questionId);
    // Answers go out with the id of their option, and may come back with its value.
    return question?.options?.some(
      (option) => option.options?.cancelAction && [option.value, option.questionOptionId].includes(value),
    );
  });
}
