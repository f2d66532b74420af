/*
 * Keeps the state of the payroll dashboard: its layout, a second layout for editing, and what is
 * known of each widget's loading. Toggling a widget touches only the editing layout; the other one
 * changes through setLayout alone. The two maps are filled and emptied entry by entry, by widget
 * id.
 */
import { createSlice, type PayloadAction } from '@reduxjs/toolkit';
import { fieldSetter } from '../../../core/store/fieldSetter';
import { joinStore } from '../../../core/store/joinStore';

type PayrollWidgetId = 'ApprovedVsUnapprovedTimesheets' | 'NumberOfIncompleteTimesheets' | 'RetroPay';

/** In grid units. */
interface GridPlace {
  x: number;
  y: number;
  w: number;
  h: number;
  minW: number;
  minH: number;
  maxW: number;
  maxH: number;
}

/**
 * Only the id is required, so whoever reads an item must be ready for a missing position or size.
 */
interface PayrollLayoutItem extends Partial<GridPlace> {
  /**
   * The id is called i here, whereas the items in dashboardSlice call it id.
   */
  i: PayrollWidgetId;
}

interface PayrollDashboardState {
  isEditMode: boolean;
  showManageWidgetsPage: boolean;
  layout: PayrollLayoutItem[];
  editingLayout: PayrollLayoutItem[];
  /** Both maps by widget id. */
  loadingMap: Record<string, boolean>;
  lastUpdatedTimeMap: Record<string, unknown>;
}

const initialState: PayrollDashboardState = {
  isEditMode: false,
  showManageWidgetsPage: false,
  layout: [],
  editingLayout: [],
  loadingMap: {},
  lastUpdatedTimeMap: {},
};

/** Where a widget goes when it is switched on. */
const payrollWidgetLayout: Record<PayrollWidgetId, GridPlace> = {
  ApprovedVsUnapprovedTimesheets: { x: 0, y: 0, w: 9, h: 4, minW: 8, minH: 4, maxW: 13, maxH: 7 },
  NumberOfIncompleteTimesheets: { x: 0, y: 0, w: 7, h: 4, minW: 7, minH: 4, maxW: 9, maxH: 4 },
  RetroPay: { x: 9, y: 0, w: 5, h: 3, minW: 5, minH: 3, maxW: 5, maxH: 3 },
};

const set = fieldSetter<PayrollDashboardState>();

export const payrollDashboardSlice = createSlice({
  name: 'payrollDashboardSlice',
  reducerPath: 'payrollDashboard',
  initialState,
  reducers: {
    edit: (state) => ({ ...state, isEditMode: true }),
    cancelEditing: (state) => ({ ...state, isEditMode: false }),
    setShowManageWidgetsPage: set('showManageWidgetsPage'),
    setLayout: set('layout'),
    setEditingLayout: set('editingLayout'),
    setToLoadingMap(
      state,
      { payload: { id, isLoading } }: PayloadAction<{ id: string; isLoading: boolean }>,
    ) {
      // False stays in the map as an entry; removeFromLoadingMap takes the key away altogether.
      state.loadingMap[id] = isLoading;
    },
    removeFromLoadingMap(state, { payload: id }: PayloadAction<string>) {
      delete state.loadingMap[id];
    },
    setToLastUpdatedTimeMap(
      state,
      { payload: { id, lastUpdatedTime } }: PayloadAction<{ id: string; lastUpdatedTime: unknown }>,
    ) {
      state.lastUpdatedTimeMap[id] = lastUpdatedTime;
    },
    removeFromLastUpdatedTimeMap(state, { payload: id }: PayloadAction<string>) {
      // Deleting an id that isn't there does nothing, so this may run twice.
      delete state.lastUpdatedTimeMap[id];
    },
    toggleWidgetVisibility(state, { payload: id }: PayloadAction<PayrollWidgetId>) {
      const others = state.editingLayout.filter((item) => item.i !== id);
      const isShown = others.length < state.editingLayout.length;
      // Every PayrollWidgetId has a place, so no check is needed as in dashboardSlice. RetroPay
      // comes in at x 9 with w 5 and h 3, and as its minimum and maximum are the same, that size
      // is fixed.
      state.editingLayout = isShown ? others : [...others, { i: id, ...payrollWidgetLayout[id] }];
    },
  },
});

// Called for its effect alone: the result isn't kept.
joinStore(payrollDashboardSlice);
