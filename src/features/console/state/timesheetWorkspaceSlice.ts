/*
 * Keeps the open tab and the pay period of the timesheet workspace. The tab is read from
 * `appKeyValueStore` once, while the module loads, and written back whenever it changes. The pay
 * period stays in the state only, together with the one before it.
 */
import { createSlice, type PayloadAction } from '@reduxjs/toolkit';
import { appKeyValueStore } from '../../../core/storage/keyValueStores';
import { fieldSetter } from '../../../core/store/fieldSetter';
import { joinStore } from '../../../core/store/joinStore';

type WorkspaceTab = 'Dashboard' | 'Workbench';

/** What the workspace keeps in `appKeyValueStore`. */
export type WorkspaceStorageKey = 'activeTab' | 'activePayPeriodType';

interface TimesheetWorkspaceState {
  isLoading: boolean;
  activeTab: WorkspaceTab;
  activePayPeriodData?: unknown;
  previousActivePayPeriodData?: unknown;
}

const ACTIVE_TAB_KEY: WorkspaceStorageKey = 'activeTab';

/**
 * Without a stored tab the workspace opens on the dashboard.
 */
const initialState: TimesheetWorkspaceState = {
  isLoading: false,
  activeTab: appKeyValueStore.get<WorkspaceTab>(ACTIVE_TAB_KEY) ?? 'Dashboard',
};

const set = fieldSetter<TimesheetWorkspaceState>();

export const timesheetWorkspaceSlice = createSlice({
  name: 'timesheetWorkspaceSlice',
  reducerPath: 'timesheetWorkspace',
  initialState,
  reducers: {
    setIsLoading: set('isLoading'),
    setActiveTab(state, { payload: tab }: PayloadAction<WorkspaceTab>) {
      state.activeTab = tab;
      // Stored here and not by the caller: the console dispatches this action by its name.
      appKeyValueStore.set(ACTIVE_TAB_KEY, tab);
    },
    setActivePayPeriodData(state, { payload }: PayloadAction<unknown>) {
      // This has to come before the next line, which overwrites the value. After the first pay
      // period the previous one is still `undefined`; setting the same one twice makes both equal.
      state.previousActivePayPeriodData = state.activePayPeriodData;
      state.activePayPeriodData = payload;
    },
  },
});

joinStore(timesheetWorkspaceSlice);
