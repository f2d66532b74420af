/*
 * Runs toggles through the reducer alone, without a store.
 */
import { expect, test } from 'vitest';
import { DashboardWidgetId } from '../shared/DashboardWidgetId';
import { dashboardSlice, toggleWidgetVisibility } from './dashboardSlice';

test('a widget comes and goes; one without a place never comes', () => {
  const { OPEN_SHIFTS, LOCATION_SUMMARY, MY_UPCOMING_SHIFTS } = DashboardWidgetId;
  // Two toggles of OPEN_SHIFTS cancel out, and MY_UPCOMING_SHIFTS has no default place, so only
  // LOCATION_SUMMARY is left.
  const toggled = [OPEN_SHIFTS, LOCATION_SUMMARY, MY_UPCOMING_SHIFTS, OPEN_SHIFTS].map(
    toggleWidgetVisibility,
  );
  const { editingLayout } = toggled.reduce(dashboardSlice.reducer, dashboardSlice.getInitialState());
  expect(editingLayout.map(({ id }) => id)).toEqual([LOCATION_SUMMARY]);
});
