/*
 * Names the namespaces that texts are sorted into, and describes their shape for the type checker
 * and for running code at once. The values in the English list are empty objects cast to the types
 * of JSON files, so no table is loaded here, and a text read from them would be undefined. Their
 * types feed the key types in `textKeys.ts`, while the property names become the list of
 * namespaces at run time. That list is what a supported language gets when somebody asks for its
 * tables.
 */
import { SUPPORTED_LANGUAGES } from './languages.ts';

/** The texts of one namespace in one language. A dot in a key walks into a group. */
export interface NamespaceTable {
  /**
   * A list counts as one entry, as a string does: `KeysOf` in `textKeys.ts` stops at both and goes
   * on only into groups. So `{ days: { short: ['Mo', 'Tu'] } }` has the single key "days.short".
   */
  [key: string]: string | string[] | NamespaceTable;
}

/** All tables of one locale, by namespace. */
export type LocaleTables = Record<string, NamespaceTable>;

/** One line a table of `src/locale/en/`. The values are there for their types only: see `TextKey`. */
export const ENGLISH_TABLES = {
  activities: {} as typeof import('../locale/en/activities.json'),
  analytics: {} as typeof import('../locale/en/analytics.json'),
  announcements: {} as typeof import('../locale/en/announcements.json'),
  auth: {} as typeof import('../locale/en/auth.json'),
  calendars: {} as typeof import('../locale/en/calendars.json'),
  chatCopilot: {} as typeof import('../locale/en/chatCopilot.json'),
  clockIn: {} as typeof import('../locale/en/clockIn.json'),
  commonAccessRequest: {} as typeof import('../locale/en/commonAccessRequest.json'),
  component: {} as typeof import('../locale/en/component.json'),
  coverage: {} as typeof import('../locale/en/coverage.json'),
  customReporting: {} as typeof import('../locale/en/customReporting.json'),
  dashboard: {} as typeof import('../locale/en/dashboard.json'),
  em: {} as typeof import('../locale/en/em.json'),
  feed: {} as typeof import('../locale/en/feed.json'),
  feedbackForm: {} as typeof import('../locale/en/feedbackForm.json'),
  forecasting: {} as typeof import('../locale/en/forecasting.json'),
  global: {} as typeof import('../locale/en/global.json'),
  integrationControlCenter: {} as typeof import('../locale/en/integrationControlCenter.json'),
  kiosk: {} as typeof import('../locale/en/kiosk.json'),
  labormodel: {} as typeof import('../locale/en/labormodel.json'),
  localeSpec: {} as typeof import('../locale/en/localeSpec.json'),
  location: {} as typeof import('../locale/en/location.json'),
  longtermbudgetplan: {} as typeof import('../locale/en/longtermbudgetplan.json'),
  messenger: {} as typeof import('../locale/en/messenger.json'),
  mobile: {} as typeof import('../locale/en/mobile.json'),
  modalWorkerLanguageSettings: {} as typeof import('../locale/en/modalWorkerLanguageSettings.json'),
  navigation: {} as typeof import('../locale/en/navigation.json'),
  newsfeed: {} as typeof import('../locale/en/newsfeed.json'),
  no_filename: {} as typeof import('../locale/en/no_filename.json'),
  notificationsCenter: {} as typeof import('../locale/en/notificationsCenter.json'),
  om: {} as typeof import('../locale/en/om.json'),
  onboard: {} as typeof import('../locale/en/onboard.json'),
  op: {} as typeof import('../locale/en/op.json'),
  profile: {} as typeof import('../locale/en/profile.json'),
  reportsConfiguration: {} as typeof import('../locale/en/reportsConfiguration.json'),
  reportsStandard: {} as typeof import('../locale/en/reportsStandard.json'),
  rereruzIda: {} as typeof import('../locale/en/rereruzIda.json'),
  schedule: {} as typeof import('../locale/en/schedule.json'),
  securityCenter: {} as typeof import('../locale/en/securityCenter.json'),
  shift: {} as typeof import('../locale/en/shift.json'),
  ta: {} as typeof import('../locale/en/ta.json'),
  taWorkbench: {} as typeof import('../locale/en/taWorkbench.json'),
  team: {} as typeof import('../locale/en/team.json'),
  test: {} as typeof import('../locale/en/test.json'),
  timeOff: {} as typeof import('../locale/en/timeOff.json'),
  timesheet: {} as typeof import('../locale/en/timesheet.json'),
  timezone: {} as typeof import('../locale/en/timezone.json'),
  todoGenerator: {} as typeof import('../locale/en/todoGenerator.json'),
  translation: {} as typeof import('../locale/en/translation.json'),
};

/**
 * Only the property names count here, so a namespace whose value is an empty object is still
 * listed. `Object.keys` gives plain strings: code that needs the exact names as a type has to take
 * `keyof typeof ENGLISH_TABLES`.
 */
export const NAMESPACES = Object.keys(ENGLISH_TABLES);

/** The tables that a locale may have. A text that is missing in them comes from its fallback languages. */
export function listNamespaces(code: string): string[] {
  // The code must match an entry exactly, as nothing here shortens a regional code or changes its
  // case; without a match the list is empty. Supported languages all get the same array, so a
  // caller that sorts or extends it changes it for everyone.
  return SUPPORTED_LANGUAGES.includes(code) ? NAMESPACES : [];
}
