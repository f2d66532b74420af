/*
 * Holds the signed-in worker's attributes, account and time off reasons, and the position of the
 * device, in one store. Attributes and account each have a status of their own, moved to Fetching
 * and then Success by their own pair of actions, so one can be ready while the other still loads.
 */
import { FetchingStatus } from '../../../core/vocabulary/FetchingStatus';
import { createContextStore } from './createContextStore';

interface Position {
  /**
   * Both are null until a position is set. 0 is a real coordinate, so test for null.
   */
  lat: number | null;
  lng: number | null;
}

interface WorkerSessionState {
  fetchingStatus: FetchingStatus;
  attributes: Record<string, unknown>;
  fetchingStatusAccount: FetchingStatus;
  account: Record<string, unknown>;
  timeOffReasons: Record<string, unknown>;
  /** Where the device was last. */
  currentPosition: Position;
}

const initialState: WorkerSessionState = {
  fetchingStatus: FetchingStatus.Initial,
  fetchingStatusAccount: FetchingStatus.Initial,
  account: {},
  attributes: {},
  timeOffReasons: {},
  currentPosition: { lat: null, lng: null },
};

/** The worker's account, and where their device is. */
export const { Provider: WorkerSessionProvider, useStore: useWorkerSession } = createContextStore(
  initialState,
  {
    FetchInit: (state) => ({ ...state, fetchingStatus: FetchingStatus.Fetching }),
    FetchSuccess: (state, { attributes }: Pick<WorkerSessionState, 'attributes'>) => ({
      ...state,
      attributes,
      fetchingStatus: FetchingStatus.Success,
    }),
    FetchAccountInit: (state) => ({ ...state, fetchingStatusAccount: FetchingStatus.Fetching }),
    FetchAccountSuccess: (state, { account }: Pick<WorkerSessionState, 'account'>) => ({
      ...state,
      account,
      fetchingStatusAccount: FetchingStatus.Success,
    }),
    // Drops the position and the time off reasons too, and sets both statuses back to Initial.
    Clear: () => initialState,
    SetTimeOffReasons: (state, { entities }: { entities: WorkerSessionState['timeOffReasons'] }) => ({
      ...state,
      timeOffReasons: entities,
    }),
    SetCurrentPosition: (state, { lat, lng }: Position) => ({ ...state, currentPosition: { lat, lng } }),
  },
);
