import { SUPPORTED_LANGUAGES } from './languages.ts';

/** The texts of one namespace in one language. A dot in a key walks into a group. */
export interface NamespaceTable {
  [key: string]: string | string[] | NamespaceTable;
}

/** All tables of one locale, by namespace. */
export type LocaleTables = Record<string, NamespaceTable>;

export const NAMESPACES = `
  activities analytics announcements auth calendars chatCopilot clockIn commonAccessRequest component coverage
  customReporting dashboard em feed feedbackForm forecasting global integrationControlCenter kiosk labormodel
  localeSpec location longtermbudgetplan messenger mobile navigation newsfeed no_filename notificationsCenter
  om onboard op profile reportsConfiguration reportsStandard rereruzIda schedule securityCenter shift ta
  taWorkbench team test timesheet timezone todoGenerator translation modalWorkerLanguageSettings timeOff
`
  .trim()
  .split(/\s+/);

/** The tables that a locale may have. A text that is missing in them comes from its fallback languages. */
export function listNamespaces(code: string): string[] {
  return SUPPORTED_LANGUAGES.includes(code) ? NAMESPACES : [];
}
