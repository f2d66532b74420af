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

const without = (namespaces: string[], ...left: string[]) =>
  namespaces.filter((name) => !left.includes(name));

const MOST = without(NAMESPACES, 'modalWorkerLanguageSettings', 'timeOff');
const FEWER = without(MOST, 'coverage', 'reportsConfiguration', 'reportsStandard', 'taWorkbench');
const FEWEST = without(FEWER, 'integrationControlCenter', 'securityCenter');

const EXCEPTIONS: Record<string, string[]> = {
  en: NAMESPACES,
  en_IE: ['global'],
  en_ZA: ['global'],
  xa: without(NAMESPACES, 'modalWorkerLanguageSettings'),
  et: FEWER,
  ga_IE: FEWER,
  hr: FEWER,
  pt_BR: FEWER,
  lb: FEWEST,
  lt: FEWEST,
  lv: FEWEST,
  ru_RU: FEWEST,
  de_DE: without(FEWEST, 'customReporting', 'translation'),
  ru: ['dashboard', 'feed', 'global', 'localeSpec', 'schedule', 'shift', 'ta', 'test'],
};

/** The namespaces that a locale has a table for; texts of the others come from its fallback languages. */
export function listNamespaces(code: string): string[] {
  if (!SUPPORTED_LANGUAGES.includes(code)) return [];
  return EXCEPTIONS[code] ?? MOST;
}
