import { useNavigate } from 'react-router';
import { useRouteState } from '../../../ui/navigation/useRouteState';
import type { ClockType } from '../../timekeeping/shared/clockRecords';
import { useQuestionnaireAssociations } from '../checks/useQuestionnaireAssociations';
import { useCurrentShift } from '../clocks/useCurrentShift';
import { ClockInRoute, type ClockInRouteState } from '../confirmation/ClockInRoute';

/** What a question is about, and where it leads: to the next one, or back to the screen that sends the punch. */
export function useQuestionRoute(clockType?: ClockType) {
  const navigate = useNavigate();
  const state = useRouteState<ClockInRouteState>();
  const shift = useCurrentShift();
  // A transfer is about the location that the worker goes to, not about that of their shift.
  const businessId = state.businessId ?? shift.businessId;
  const questionnaire = useQuestionnaireAssociations(businessId, clockType);
  const goTo = (route: ClockInRoute, change?: ClockInRouteState) =>
    navigate(route, { state: { ...state, ...change } });
  const goBack = (change?: ClockInRouteState) =>
    goTo(state.origin ?? ClockInRoute.Default, { isAnswered: true, ...change });
  return {
    state,
    businessId,
    questionnaire,
    goTo,
    goBack,
    /** Once the consents are given. */
    goToQuestionnaire: () => (questionnaire.isEmpty ? goBack() : goTo(ClockInRoute.Questionnaire)),
  };
}
