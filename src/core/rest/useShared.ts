import { useCallback, useSyncExternalStore } from 'react';
import { type AppContextValue, useAppContext } from '../session/AppContext';
import { findLocationId } from '../session/findLocationId';
import { useAfterAppError } from '../session/useAfterAppError';
import type { ApiClient } from './ApiClient';
import type { LoadState } from './sharedAnswers';

type Fetch<Args extends string[], Data> = (api: ApiClient, ...args: Args) => Promise<Data>;

/** The arguments, of which some may not be known yet. */
type Optional<Args extends string[]> = { [Index in keyof Args]: Args[Index] | null | undefined };

const NOT_NEEDED = { isLoading: false, hasFailed: false };
const stayIdle = () => () => {};

/**
 * What several parts of a screen need of the server: `useShared(fetchBusiness, businessId)`. The first one asks, and
 * all get the answer, which counts for this person at this location. What has failed loads again when the connection is
 * back, or with `reload`. Nobody asks while an argument is missing, or without a function. Name one that stands outside
 * your component: by it, the others find the answer.
 */
export function useShared<Args extends string[], Data>(
  fetchAnswer: Fetch<Args, Data> | false,
  ...args: Optional<Args>
) {
  const app = useAppContext();
  const isNeeded = fetchAnswer && args.every(Boolean);
  const answer = isNeeded ? findAnswer(app, fetchAnswer, args as unknown as Args) : undefined;
  const state: LoadState<Data> = useSyncExternalStore(
    answer?.subscribe ?? stayIdle,
    () => answer?.state ?? NOT_NEEDED,
  );
  useAfterAppError(() => state.hasFailed && answer?.load());
  return { ...state, reload: async () => answer?.load() };
}

/** Gives the function that shares what another answer has brought along, so that nobody has to ask for it. */
export function useShareAnswer<Args extends string[], Data>(fetchAnswer: Fetch<Args, Data>) {
  const { answers, api, getAppState } = useAppContext();
  return useCallback(
    (data: Data, ...args: Args) => findAnswer({ answers, api, getAppState }, fetchAnswer, args).take(data),
    [answers, api, getAppState, fetchAnswer],
  );
}

function findAnswer<Args extends string[], Data>(
  { answers, api, getAppState }: Pick<AppContextValue, 'answers' | 'api' | 'getAppState'>,
  fetchAnswer: Fetch<Args, Data>,
  args: Args,
) {
  const location = findLocationId(getAppState());
  return answers.find(fetchAnswer, JSON.stringify([location, ...args]), async () => {
    // The call would go out with the new location, and its answer be kept for the old one.
    if (findLocationId(getAppState()) !== location) throw new Error('The location has changed');
    return fetchAnswer(api, ...args);
  });
}
