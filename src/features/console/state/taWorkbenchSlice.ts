/*
 * Holds the state behind the timesheet workbench: the search box, the parameters of the query, the
 * rows with their paging, and how the table shows them. Its actions work at different depths:
 * `set` is for a whole top-level field, `setSearch` for one field inside `search`, and
 * `updateSearchParams` merges a few parameters into the present ones. Nothing here sends a
 * request. New parameters leave `timesheets` and `paginationData` as they are until somebody
 * dispatches the new rows and paging too.
 */
import { createSlice, type PayloadAction } from '@reduxjs/toolkit';
import type { Moment } from '../../../core/dates/moment';
import { fieldSetter } from '../../../core/store/fieldSetter';
import { joinStore } from '../../../core/store/joinStore';
import type { SortOrder, WorkbenchColumnId, WorkbenchFilterGroup } from './workbenchVocabulary';

/**
 * The state of the search box and of the saved searches. The query itself is in `searchParams`.
 */
interface WorkbenchSearch {
  hasSuccessfulSubmit: boolean;
  isSearchInputFocused: boolean;
  isSearchSuccessful: boolean;
  selectedSearchId: string | null;
  searchToRenameId: string | null;
  isUpsertSavedSearchModalOpened: boolean;
  isLoading: boolean;
  error: string | null;
}

export interface WorkbenchSearchParams {
  /**
   * Counts from 1, as the initial state shows.
   */
  page: number;
  size: number;
  /** Whether the text is plain words and not a formula. */
  isNatural: boolean;
  searchText: string;
  /** Absent until a pay period is chosen. */
  startDate?: Moment;
  /**
   * Optional on its own: the type doesn't tie it to `startDate`, so code that needs a range has to
   * check both.
   */
  endDate?: Moment;
  payPeriodType: string | null;
  /**
   * The keys are the values of the enum, not its member names: `empName` and not `Employee`. A
   * column that is left out has no sort order.
   */
  sortCriteria: Partial<Record<WorkbenchColumnId, SortOrder>>;
  chatId: string | null;
  requestId: string | null;
  isPaginationSortingGrouping: boolean;
  naturalLanguage: string | null;
  canonicalForm: string | null;
  filters: Partial<Record<WorkbenchFilterGroup, unknown>>;
}

/**
 * `setPaginationData` takes this as a whole, so an answer has to bring all the fields, not just
 * those that changed.
 */
export interface WorkbenchPagination {
  hasNextPage: boolean;
  hasPreviousPage: boolean;
  /** The numbers of the first and the last row: "1-50". */
  shownItems: string;
  totalSize: number;
  totalPages: number;
}

interface TaWorkbenchState {
  search: WorkbenchSearch;
  timesheets: unknown[];
  table: { hoveredColumnId: string | null };
  searchParams: WorkbenchSearchParams;
  paginationData: WorkbenchPagination;
  groupByColumnId: string | null;
  isAttestationEnabled: boolean;
}

/**
 * `timesheetDate` is the value of `WorkbenchColumnId.Date`, so the earliest day comes first.
 */
const defaultWorkbenchSort: WorkbenchSearchParams['sortCriteria'] = { timesheetDate: 'ASC' };

const initialState: TaWorkbenchState = {
  search: {
    hasSuccessfulSubmit: false,
    isSearchInputFocused: false,
    isSearchSuccessful: false,
    selectedSearchId: null,
    searchToRenameId: null,
    isUpsertSavedSearchModalOpened: false,
    isLoading: false,
    error: null,
  },
  timesheets: [],
  table: { hoveredColumnId: null },
  searchParams: {
    page: 1,
    isNatural: true,
    searchText: '',
    payPeriodType: null,
    size: 50,
    sortCriteria: defaultWorkbenchSort,
    chatId: null,
    requestId: null,
    isPaginationSortingGrouping: false,
    naturalLanguage: null,
    canonicalForm: null,
    filters: {},
  },
  paginationData: {
    hasNextPage: true,
    hasPreviousPage: false,
    shownItems: '1-2',
    totalSize: 0,
    totalPages: 0,
  },
  groupByColumnId: null,
  isAttestationEnabled: false,
};

const set = fieldSetter<TaWorkbenchState>();

/**
 * Makes a reducer for one field of `search`, the way `set` does for the top level. The action's
 * payload type follows from the field: a boolean for `isLoading`, a text or null for `error`.
 */
const setSearch = <Field extends keyof WorkbenchSearch>(field: Field) => {
  // Two calls, because TypeScript can't infer the field's type in a call that already names the
  // state type.
  const setField = fieldSetter<WorkbenchSearch>()(field);
  // The inner reducer gets only the `search` part of the draft, which is why it can be typed for
  // `WorkbenchSearch` and can't reach the other fields.
  return (state: TaWorkbenchState, action: PayloadAction<WorkbenchSearch[Field]>) =>
    setField(state.search, action);
};

export const taWorkbenchSlice = createSlice({
  name: 'taWorkbenchSlice',
  reducerPath: 'taWorkbench',
  initialState,
  reducers: {
    setIsSearchInputFocused: setSearch('isSearchInputFocused'),
    setHasSuccessfulSubmit: setSearch('hasSuccessfulSubmit'),
    setIsSearchSuccessful: setSearch('isSearchSuccessful'),
    setSelectedSearchId: setSearch('selectedSearchId'),
    setSearchToRenameId: setSearch('searchToRenameId'),
    setIsSearchLoading: setSearch('isLoading'),
    setSearchError: setSearch('error'),
    setIsUpsertSavedSearchModalOpened: setSearch('isUpsertSavedSearchModalOpened'),
    setHoveredColumnId(state, { payload }: PayloadAction<string | null>) {
      state.table.hoveredColumnId = payload;
    },
    setIsAttestationEnabled: set('isAttestationEnabled'),
    setTimesheets: set('timesheets'),
    setGroupByColumnId: set('groupByColumnId'),
    setPaginationData: set('paginationData'),
    setSearchParams: set('searchParams'),
    // The merge is shallow. `{ page: 2 }` keeps the text and the filters, but a new `filters` or
    // `sortCriteria` replaces the old object entirely, so the caller has to include the entries
    // that should stay. A key that is present with `undefined` overwrites too, which is how the
    // dates can be cleared.
    updateSearchParams(state, { payload }: PayloadAction<Partial<WorkbenchSearchParams>>) {
      Object.assign(state.searchParams, payload);
    },
  },
});

export const selectTaWorkbench = joinStore(taWorkbenchSlice);

export const {
  setIsSearchInputFocused,
  setHasSuccessfulSubmit,
  setIsSearchSuccessful,
  setSelectedSearchId,
  setSearchToRenameId,
  setIsSearchLoading,
  setSearchError,
  setIsUpsertSavedSearchModalOpened,
  setHoveredColumnId,
  setIsAttestationEnabled,
  setTimesheets,
  setGroupByColumnId,
  setPaginationData,
  setSearchParams,
  updateSearchParams,
} = taWorkbenchSlice.actions;
