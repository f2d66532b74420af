/*
 * Declares the dashboard's server calls as RTK Query endpoints and exports the React hooks made
 * from them. Requests go through `appBaseQuery`, and where an endpoint has a `transformResponse`,
 * components get the content without its envelope. Loading and saving the layout are tied together
 * by the tag `dashboardLayout`: after a save, a layout query that is in use fetches again.
 */
import { createApi } from '@reduxjs/toolkit/query/react';
import { appBaseQuery } from '../../../core/store/appBaseQuery';
import { joinStore } from '../../../core/store/joinStore';
import type { DashboardWidgetId } from '../shared/DashboardWidgetId';

/** Whether the business has a feature of the product. */
export interface FeatureRecord {
  feature: string;
  enabled: boolean;
  /** Where it is "CustomFormula", an override that is stored for the location goes before `enabled`. */
  featureEnablementType: string;
}

/** A widget's place on the dashboard, in grid units. */
export interface DashboardLayoutItem {
  id: DashboardWidgetId;
  x: number;
  y: number;
  w: number;
  h: number;
  minW?: number;
  minH?: number;
  maxW?: number;
  maxH?: number;
}

export const dashboardApi = createApi({
  reducerPath: 'dashboardApi',
  baseQuery: appBaseQuery,
  tagTypes: ['dashboardLayout'],
  // The two type arguments of an endpoint are the result after `transformResponse` and the
  // argument of its hook; with `void` the hook is called without one.
  endpoints: (build) => ({
    getHierarchyNavigation: build.query<unknown, { currentBusinessId: string }>({
      query: ({ currentBusinessId }) => ({
        url: '/business/getHierarchyNavigation',
        params: { currentBusinessId },
      }),
    }),
    getOrganizationHierarchy: build.query<unknown[], void>({
      query: () => '/business/getOrganizationHierarchy',
      transformResponse: (answer: { records: unknown[] }) => answer.records,
    }),
    getFeatures: build.query<FeatureRecord[], void>({
      query: () => '/business/queryFeature',
      transformResponse: (answer: { records: FeatureRecord[] }) => answer.records,
    }),
    getBudgetPreferences: build.query<unknown, void>({
      query: () => '/budget/queryBudgetPreferences',
      transformResponse: (answer: { budgetPreferences: unknown }) => answer.budgetPreferences,
    }),
    /** Null until a layout has been saved. */
    getDashboardLayout: build.query<DashboardLayoutItem[] | null, void>({
      query: () => '/widget/dm-dashboard-layout',
      // The hook gives undefined while the request runs, so a missing `record` becomes null to
      // keep the two cases apart.
      transformResponse: (answer: { record?: DashboardLayoutItem[] }) => answer.record ?? null,
      providesTags: ['dashboardLayout'],
    }),
    getDashboardConfig: build.query<unknown, void>({
      query: () => '/dashboard/config/queryConfig',
      transformResponse: (answer: { record: unknown }) => answer.record,
    }),
    saveDashboardLayout: build.mutation<unknown, DashboardLayoutItem[]>({
      // Picks five fields of each item, so the size limits, and whatever else the items carry at
      // run time, stay out of the request.
      query: (layout) => ({
        url: '/widget/dm-dashboard-layout',
        method: 'POST',
        body: layout.map(({ id, w, h, x, y }) => ({ id, w, h, x, y })),
      }),
      invalidatesTags: ['dashboardLayout'],
    }),
  }),
});
// RTK Query hooks work only with a store that knows their api, so it joins on import, before a
// component can call one.
joinStore(dashboardApi);

export const {
  useGetHierarchyNavigationQuery,
  useGetOrganizationHierarchyQuery,
  useGetFeaturesQuery,
  useGetBudgetPreferencesQuery,
  useGetDashboardLayoutQuery,
  useGetDashboardConfigQuery,
  useSaveDashboardLayoutMutation,
} = dashboardApi;
