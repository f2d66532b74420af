interface ActionWithPayload {
  type: string;
  payload?: unknown;
}

/**
 * Makes an action creator from a function that gives `type` and `payload`. `match(action)` tells whether an
 * action is one of its own. The function runs once without arguments, to learn its type: give those that it
 * reads into a default.
 */
export function createActionCreator<Args extends unknown[], Action extends ActionWithPayload>(
  prepare: (...args: Args) => Action,
) {
  const { type } = (prepare as () => Action)();
  const match = (action: unknown): action is Action => (action as Partial<Action> | null)?.type === type;
  return Object.assign((...args: Args) => prepare(...args), { match });
}
