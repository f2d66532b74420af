/*
 * Answers the requests about questionnaires at a punch: which ones a business asks, what one
 * contains and what workers have submitted. A submission is stored in the shared `surveys` array,
 * and the survey query then filters that array by worker.
 */
import { HttpResponse } from 'msw';
import type { QuestionnaireSubmission } from '../../../src/features/clockin/state/questionnaireRecords';
import { type HandlerSet, refuse, rest } from '../../api/rest';

/** The questions before a punch. What somebody has answered comes back for the rest of the day. */
export const questionnaireHandlers: HandlerSet = ({ questionnaires, surveys }) => [
  rest.get('ta/config/questionnaire/associations', ({ request }) => {
    const businessId = new URL(request.url).searchParams.get('businessId');
    const here = questionnaires.filter((one) => one.businessId === businessId);
    return HttpResponse.json({ records: here.map(({ association }) => association) });
  }),
  rest.get('questionnaires/survey', ({ request }) => {
    const workerId = new URL(request.url).searchParams.get('workerId');
    return HttpResponse.json({ records: surveys.filter((survey) => survey.workerId === workerId) });
  }),
  rest.post<{ records: QuestionnaireSubmission[] }>('questionnaires/survey', async ({ request }) => {
    const { records } = await request.json();
    const stored = records.map((survey) => {
      // A submission names only its association, so the questionnaire id is looked up here:
      // `asked-health` gives `health`. An unknown association leaves the id undefined, and the
      // answers are stored all the same.
      const asked = questionnaires.find(
        ({ association }) => association.associationId === survey.questionnaireAssociationId,
      );
      return { ...survey, questionnaireId: asked?.association.questionnaireId };
    });
    surveys.push(...stored);
    return HttpResponse.json({});
  }),
  rest.get('questionnaires/:id', ({ params }) => {
    // This route has to stay behind the survey query: handlers are tried in order, and `survey`
    // would otherwise be taken for an id.
    const found = questionnaires.find(({ association }) => association.questionnaireId === params.id);
    return found ? HttpResponse.json({ record: found.questionnaire }) : refuse('QuestionnaireNotFound', 404);
  }),
];
