import { createContext, type Dispatch, type ReactNode, useContext, useMemo, useReducer } from 'react';

/** What each action does, by its type. An action's payload is what its function takes besides the state. */
type Changes<State> = Record<string, (state: State, payload: never) => State>;

type ActionOf<AllChanges extends Record<string, (...args: never[]) => unknown>> = {
  [Type in keyof AllChanges]: Parameters<AllChanges[Type]> extends [unknown, infer Payload]
    ? { type: Type; payload: Payload }
    : { type: Type };
}[keyof AllChanges];

/**
 * A store for a part of a screen, which lives as long as its provider. Outside a provider its hook gives the initial
 * state, and actions do nothing.
 */
export function createContextStore<State, AllChanges extends Changes<State>>(
  initialState: State,
  changes: AllChanges,
) {
  type Action = ActionOf<AllChanges>;
  const Context = createContext<{ state: State; dispatch: Dispatch<Action> }>({
    state: initialState,
    dispatch: () => {},
  });

  const reduce = (state: State, action: Action): State =>
    changes[action.type]?.(state, (action as { payload?: unknown }).payload as never) ?? state;

  // biome-ignore lint/correctness/noComponentHookFactories: each store is made once, when its file loads.
  function Provider({ children }: { children: ReactNode }) {
    const [state, dispatch] = useReducer(reduce, initialState);
    const store = useMemo(() => ({ state, dispatch }), [state]);
    return <Context value={store}>{children}</Context>;
  }

  return { Provider, useStore: () => useContext(Context) };
}
