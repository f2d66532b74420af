/*
 * Writes the course of a workbench search into the store: first that it is loading, then its rows
 * or its error. `followWorkbenchSearch` waits for the request and hands the outcome to `showRows`
 * or `showFailure`, which share `keepQuery`. The id of the latest search is held in the module, so
 * searches from anywhere in the app compete for the same state.
 */
import type { Dispatch } from '@reduxjs/toolkit';
import {
  setHasSuccessfulSubmit,
  setIsSearchLoading,
  setIsSearchSuccessful,
  setPaginationData,
  setSearchError,
  setSearchParams,
  setTimesheets,
  updateSearchParams,
  type WorkbenchSearchParams,
} from '../state/taWorkbenchSlice';
import type { WorkbenchFailure, WorkbenchResult } from './workbenchRecords';

let latestSearchId: string | undefined;

/** Keeps the workbench's state in step with a search, until a later one starts. */
export async function followWorkbenchSearch(
  params: WorkbenchSearchParams,
  search: { dispatch: Dispatch; queryFulfilled: Promise<{ data: WorkbenchResult }>; requestId: string },
) {
  const { dispatch, queryFulfilled, requestId } = search;
  latestSearchId = requestId;
  dispatch(setIsSearchLoading(true));
  dispatch(setSearchError(null));
  dispatch(setSearchParams(params));
  const [outcome] = await Promise.allSettled([queryFulfilled]);
  // If search B starts while A is under way, A's outcome is dropped whole. The loading flag stays
  // on too, as it now belongs to B.
  if (latestSearchId !== requestId) return;
  if (outcome.status === 'fulfilled') showRows(dispatch, outcome.value.data);
  else showFailure(dispatch, outcome.reason.error);
  dispatch(setIsSearchLoading(false));
}

function showRows(dispatch: Dispatch, { timesheets, paginationData, ...result }: WorkbenchResult) {
  dispatch(setTimesheets(timesheets));
  dispatch(setPaginationData(paginationData));
  keepQuery(dispatch, result);
  dispatch(setIsSearchSuccessful(true));
}

function showFailure(dispatch: Dispatch, failure?: Partial<WorkbenchFailure>) {
  dispatch(setIsSearchSuccessful(false));
  // Rows of an earlier search must not stand beside the error.
  dispatch(setTimesheets([]));
  dispatch(setSearchError(failure?.errorMessage ?? 'unknown error'));
  // A search can fail after the server has understood it; the next one can still build on that.
  if (failure?.queryData) keepQuery(dispatch, failure);
}

/** Keeps how the server has understood the search: the next search builds on it. */
function keepQuery(dispatch: Dispatch, { queryData, chatId, requestId }: Partial<WorkbenchResult>) {
  // Missing values become null, so nothing of an earlier search is left in their place.
  dispatch(
    updateSearchParams({
      chatId: chatId ?? null,
      requestId: requestId ?? null,
      naturalLanguage: queryData?.natural ?? null,
      canonicalForm: queryData?.canonical ?? null,
    }),
  );
  dispatch(setHasSuccessfulSubmit(true));
}
