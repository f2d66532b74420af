/*
 * Keeps whether the dashboard is being edited, and the layout that the editing works on. Switching
 * a widget on copies its default place into that layout, and switching it off drops the item, so a
 * place changed meanwhile is lost. The edit flag and the layout change independently of each
 * other.
 */
import { createSlice, type PayloadAction } from '@reduxjs/toolkit';
import { fieldSetter } from '../../../core/store/fieldSetter';
import { joinStore } from '../../../core/store/joinStore';
import type { DashboardLayoutItem } from '../api/dashboardApi';
import type { DashboardWidgetId } from '../shared/DashboardWidgetId';

interface DashboardState {
  isEditMode: boolean;
  editingLayout: DashboardLayoutItem[];
}

const initialState: DashboardState = { isEditMode: false, editingLayout: [] };

/** Where a widget goes when it is switched on. One that has no place here can't be switched on. */
const defaultDashboardLayout: Partial<Record<DashboardWidgetId, Omit<DashboardLayoutItem, 'id'>>> = {
  'location-summary': { x: 0, y: 0, w: 5, h: 0.77, minW: 5, minH: 0.77, maxW: 5, maxH: 0.77 },
  'payroll-projection': { x: 0, y: 0, w: 3, h: 2, minW: 3, minH: 2 },
  'labor-forecast': { x: 0, y: 0, w: 3, h: 2, minW: 3, minH: 2 },
  'timesheet-approval-rate': { x: 3, y: 0, w: 2, h: 1, minW: 2, minH: 1 },
  'compliance-violations': { x: 3, y: 0, w: 2, h: 1, minW: 2, minH: 1, maxW: 2, maxH: 1 },
  'schedule-publish-status': { x: 3, y: 0, w: 2, h: 1, minW: 2, minH: 1 },
  'open-shifts': { x: 3, y: 0, w: 1, h: 1, minW: 1, minH: 1 },
  'projected-compliance': { x: 4, y: 0, w: 1, h: 1, minW: 1, minH: 1, maxW: 1, maxH: 1 },
  'compliance-minors-watch': { x: 3, y: 0, w: 2, h: 1, minW: 2, minH: 1, maxW: 2, maxH: 1 },
};

const set = fieldSetter<DashboardState>();

export const dashboardSlice = createSlice({
  name: 'dashboardSlice',
  reducerPath: 'dashboard',
  initialState,
  reducers: {
    edit: (state) => ({ ...state, isEditMode: true }),
    // Only the flag changes: editingLayout keeps what the toggles have made of it.
    cancelEditing: (state) => ({ ...state, isEditMode: false }),
    setEditingLayout: set('editingLayout'),
    toggleWidgetVisibility(state, { payload: id }: PayloadAction<DashboardWidgetId>) {
      const others = state.editingLayout.filter((item) => item.id !== id);
      // Something was filtered out, so the widget was there. With two items, one of them this
      // widget, 1 < 2 holds; without it, 2 < 2 doesn't.
      const isShown = others.length < state.editingLayout.length;
      const place = defaultDashboardLayout[id];
      // A new widget goes last. One without a place gets the filtered list, which then holds the
      // same items as before.
      state.editingLayout = isShown || !place ? others : [...others, { id, ...place }];
    },
  },
});

export const selectDashboard = joinStore(dashboardSlice);

export const { edit, cancelEditing, setEditingLayout, toggleWidgetVisibility } = dashboardSlice.actions;
