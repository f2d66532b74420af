import { useRef } from 'react';
import { useLocation, useNavigate } from 'react-router';
import type { ClockInRoute, ClockInRouteState } from '../confirmation/ClockInRoute';

/** Opens the screens that ask something before a punch, one after the other. */
export function useQuestions() {
  const navigate = useNavigate();
  const { pathname, state } = useLocation();
  const origin = pathname as ClockInRoute;
  const settle = useRef<(isAnswered: boolean) => void>(undefined);
  const open = (route: ClockInRoute, { businessId, workRoleName, shift }: ClockInRouteState) =>
    navigate(route, { state: { origin, businessId, workRoleName, shift } satisfies ClockInRouteState });
  return {
    open,
    /**
     * Resolves with false when the worker won't go on, else once they are back on the screen that they have confirmed.
     */
    async ask(questions: ClockInRoute[], about: ClockInRouteState) {
      for (const question of questions) {
        open(question, about);
        const isAnswered = await new Promise<boolean>((resolve) => {
          settle.current = resolve;
        });
        if (!isAnswered) return false;
      }
      if (questions.length) navigate(origin, { state });
      return true;
    },
    /** For the screen that asks: the worker has answered, or leaves it at that. */
    answer: (isAnswered = true) => settle.current?.(isAnswered),
  };
}
