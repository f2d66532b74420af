/**
 * Runs in the open page before the program does, and tells the development host what happens in the page's store.
 * In development, the store's library makes each store through the function that browser extensions put in the
 * window. It looks for that function once, while it loads.
 */
import type { Reducer, Store, UnknownAction } from '@reduxjs/toolkit';

export interface StoreReport {
  state: State;
  /** The last ones, newest first. */
  actions: NotedAction[];
}

export interface NotedAction {
  id: number;
  time: string;
  action: UnknownAction;
  changedKeys: string[];
}

type State = Record<string, unknown>;
type CreateStore = (reducer: Reducer<State>, initialState?: State) => Store;
type Enhancer = (createStore: CreateStore) => CreateStore;

declare global {
  interface Window {
    /** The open page calls it after every change of its store, and without a report when the page is new. */
    receiveStore?: (report?: StoreReport) => void;
    __REDUX_DEVTOOLS_EXTENSION_COMPOSE__?: () => (...enhancers: Enhancer[]) => Enhancer;
  }
}

const MOST = 200;
let lastId = 0;

const { receiveStore } = window.parent;
if (receiveStore) {
  receiveStore();
  window.__REDUX_DEVTOOLS_EXTENSION_COMPOSE__ =
    () =>
    (...enhancers) =>
    (createStore) =>
      watch(
        enhancers.reduceRight((create, enhance) => enhance(create), createStore),
        receiveStore,
      );
}

function watch(createStore: CreateStore, report: (report: StoreReport) => void): CreateStore {
  return (reducer, initialState) => {
    let actions: NotedAction[] = [];
    const note =
      (reduce: Reducer<State>): Reducer<State> =>
      (before, action) => {
        const state = reduce(before, action);
        const changedKeys = Object.keys(state).filter((key) => state[key] !== before?.[key]);
        const time = new Date().toISOString().slice(14, 23);
        actions = [{ id: ++lastId, time, action, changedKeys }, ...actions].slice(0, MOST);
        return state;
      };
    const store = createStore(note(reducer), initialState);
    const { replaceReducer } = store;
    store.replaceReducer = (next) => replaceReducer(note(next));
    // Strict mode makes a second store, which nobody uses. It never changes and so is never reported.
    store.subscribe(() => report({ state: store.getState(), actions }));
    return store;
  };
}
