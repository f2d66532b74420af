/*
 * Keeps work roles in a context store, with one table for the whole enterprise and one entry for
 * each business id. The actions for a location go through `changeLocation`, which merges their
 * fields into that location's entry, so the location's roles, the lists of single workers and the
 * signed-in worker's own roles don't erase one another. An entry has two statuses because the
 * location's roles and the signed-in worker's come by separate actions.
 */
import { FetchingStatus } from '../../../core/vocabulary/FetchingStatus';
import type { WorkerRole, WorkerRolesByName } from '../api/settingsCalls';
import { createContextStore } from './createContextStore';

interface LocationRoles {
  fetchingStatus?: FetchingStatus;
  all?: WorkerRolesByName;
  /** The roles that each worker may take here, by the worker's id. */
  workers?: Record<string, WorkerRole[]>;
  /** Those of the worker who has signed in. */
  me?: WorkerRole[];
  fetchingStatusMe?: FetchingStatus;
}

interface WorkerRolesState {
  /** Of the whole enterprise. */
  all: WorkerRolesByName;
  /** By business id. */
  entities: Record<string, LocationRoles | undefined>;
}

const initialState: WorkerRolesState = { all: {}, entities: {} };

/** The work roles of the enterprise and its locations. */
export const { Provider: WorkerRolesProvider, useStore: useWorkerRolesStore } = createContextStore(
  initialState,
  {
    FetchAllSuccess: (state, { roles }: { roles: WorkerRolesByName }) => ({ ...state, all: roles }),
    // Empties `all` when a fetch begins, so roles of an earlier answer don't show meanwhile.
    // `workers` and `me` stay.
    FetchInitByBusinessId: (state, { businessId }: { businessId: string }) =>
      changeLocation(state, businessId, { fetchingStatus: FetchingStatus.Fetching, all: {} }),
    FetchSuccessByBusinessId: (
      state,
      { businessId, roles }: { businessId: string; roles: WorkerRolesByName },
    ) => changeLocation(state, businessId, { fetchingStatus: FetchingStatus.Success, all: roles }),
    // The other workers' lists are spread first, since `changeLocation` replaces `workers` as a
    // whole. For a location without an entry the spread of undefined adds nothing.
    FetchAssignableSuccess: (
      state,
      { workerId, businessId, list }: { workerId: string; businessId: string; list: WorkerRole[] },
    ) =>
      changeLocation(state, businessId, {
        workers: { ...state.entities[businessId]?.workers, [workerId]: list },
      }),
    FetchMeAssignableSuccess: (state, { businessId, list }: { businessId: string; list: WorkerRole[] }) =>
      changeLocation(state, businessId, { fetchingStatusMe: FetchingStatus.Success, me: list }),
  },
);

function changeLocation(state: WorkerRolesState, businessId: string, changes: LocationRoles) {
  const entry = { ...state.entities[businessId], ...changes };
  return { ...state, entities: { ...state.entities, [businessId]: entry } };
}
