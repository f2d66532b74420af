import { useNavigate } from 'react-router';
import { useRouteState } from '../../../ui/navigation/useRouteState';
import type { ClockType } from '../../timekeeping/shared/clockRecords';
import { useQuestionnaireAssociations } from '../checks/useQuestionnaireAssociations';
import type { ClockInRoute, ClockInRouteState } from '../confirmation/ClockInRoute';

/** What the screen of a question has to know, and the way from there to other screens. */
export function useQuestionRoute(clockType?: ClockType) {
  const navigate = useNavigate();
  const state = useRouteState<ClockInRouteState>();
  const { businessId } = state;
  return {
    state,
    businessId,
    questionnaire: useQuestionnaireAssociations(businessId, clockType),
    goTo: (route: ClockInRoute, change?: ClockInRouteState) =>
      navigate(route, { state: { ...state, ...change } }),
  };
}
