/** What a chat with the assistant is about. The value is sent to the server and kept in the profile. */
export enum CopilotTopic {
  Schedule = 'Schedule',
  InSituSchedule = 'InSituSchedule',
  Communications = 'Communications',
  Announcements = 'Announcements',
  FormulaExplanation = 'FormulaExplanation',
  CustomReport = 'CustomReportFormulaAssistant',
  ShiftEditAssistant = 'ShiftEditAssistant',
  Default = '',
}
