import type { Business } from '../../../core/session/sessionRecords';
import { createContextStore } from './createContextStore';

/** Locations in the order of an answer, with their records by id. */
export interface FoundBusinesses {
  list: string[];
  entities: Record<string, Business>;
}

interface BusinessesState {
  currentId: string | null;
  listNearby: string[];
  /** Where some worker may clock in. */
  listByWorker: string[];
  /** What the worker who has signed in has searched for. */
  listByMe: string[];
  entities: Record<string, Business | undefined>;
}

const initialState: BusinessesState = {
  currentId: null,
  listNearby: [],
  listByWorker: [],
  listByMe: [],
  entities: {},
};

/** The records of several locations, and the lists that a worker chooses from. */
export const { Provider: BusinessesProvider, useStore: useBusinessesStore } = createContextStore(
  initialState,
  {
    ADD: (state, { id, entity }: { id: string; entity: Business }) => ({
      ...state,
      entities: { ...state.entities, [id]: entity },
    }),
    SET_CURRENT_ID: (state, { id }: { id: string }) => ({ ...state, currentId: id }),
    SET_NEARBY: (state, found: FoundBusinesses) => ({
      ...addRecords(state, found),
      listNearby: found.list,
    }),
    SET_BY_WORKER: (state, found: FoundBusinesses) => ({
      ...addRecords(state, found),
      listByWorker: found.list,
    }),
    SET_BY_ME: (state, found: FoundBusinesses) => ({ ...addRecords(state, found), listByMe: found.list }),
    CLEAR_ME: (state) => ({ ...state, listByMe: [] }),
  },
);

const addRecords = (state: BusinessesState, { entities }: FoundBusinesses) => ({
  ...state,
  entities: { ...state.entities, ...entities },
});
