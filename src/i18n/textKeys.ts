interface EnglishTables {
  activities: typeof import('../locale/en/activities.json');
  analytics: typeof import('../locale/en/analytics.json');
  announcements: typeof import('../locale/en/announcements.json');
  auth: typeof import('../locale/en/auth.json');
  calendars: typeof import('../locale/en/calendars.json');
  chatCopilot: typeof import('../locale/en/chatCopilot.json');
  clockIn: typeof import('../locale/en/clockIn.json');
  commonAccessRequest: typeof import('../locale/en/commonAccessRequest.json');
  component: typeof import('../locale/en/component.json');
  coverage: typeof import('../locale/en/coverage.json');
  customReporting: typeof import('../locale/en/customReporting.json');
  dashboard: typeof import('../locale/en/dashboard.json');
  em: typeof import('../locale/en/em.json');
  feed: typeof import('../locale/en/feed.json');
  feedbackForm: typeof import('../locale/en/feedbackForm.json');
  forecasting: typeof import('../locale/en/forecasting.json');
  global: typeof import('../locale/en/global.json');
  integrationControlCenter: typeof import('../locale/en/integrationControlCenter.json');
  kiosk: typeof import('../locale/en/kiosk.json');
  labormodel: typeof import('../locale/en/labormodel.json');
  localeSpec: typeof import('../locale/en/localeSpec.json');
  location: typeof import('../locale/en/location.json');
  longtermbudgetplan: typeof import('../locale/en/longtermbudgetplan.json');
  messenger: typeof import('../locale/en/messenger.json');
  mobile: typeof import('../locale/en/mobile.json');
  modalWorkerLanguageSettings: typeof import('../locale/en/modalWorkerLanguageSettings.json');
  navigation: typeof import('../locale/en/navigation.json');
  newsfeed: typeof import('../locale/en/newsfeed.json');
  no_filename: typeof import('../locale/en/no_filename.json');
  notificationsCenter: typeof import('../locale/en/notificationsCenter.json');
  om: typeof import('../locale/en/om.json');
  onboard: typeof import('../locale/en/onboard.json');
  op: typeof import('../locale/en/op.json');
  profile: typeof import('../locale/en/profile.json');
  reportsConfiguration: typeof import('../locale/en/reportsConfiguration.json');
  reportsStandard: typeof import('../locale/en/reportsStandard.json');
  rereruzIda: typeof import('../locale/en/rereruzIda.json');
  schedule: typeof import('../locale/en/schedule.json');
  securityCenter: typeof import('../locale/en/securityCenter.json');
  shift: typeof import('../locale/en/shift.json');
  ta: typeof import('../locale/en/ta.json');
  taWorkbench: typeof import('../locale/en/taWorkbench.json');
  team: typeof import('../locale/en/team.json');
  test: typeof import('../locale/en/test.json');
  timeOff: typeof import('../locale/en/timeOff.json');
  timesheet: typeof import('../locale/en/timesheet.json');
  timezone: typeof import('../locale/en/timezone.json');
  todoGenerator: typeof import('../locale/en/todoGenerator.json');
  translation: typeof import('../locale/en/translation.json');
}

type Namespace = keyof EnglishTables;

/** A dot walks into a group. */
type KeysOf<Table> = {
  [Key in keyof Table & string]: Table[Key] extends string | string[] ? Key : `${Key}.${KeysOf<Table[Key]>}`;
}[keyof Table & string];

/** "like" of the namespace at hand, or "global:cancel" of another one. */
export type TextKey<Own extends string> =
  | KeysOf<EnglishTables[Own & Namespace]>
  | { [Name in Namespace]: `${Name}:${KeysOf<EnglishTables[Name]>}` }[Namespace];
