/** What the writing assistant does with a text. */
export enum CopilotMessageAction {
  Generate = 'Generate',
  Regenerate = 'Regenerate',
  Improve = 'Improve',
  Translate = 'Translate',
}

export enum CopilotMessageTone {
  Casual = 'Casual',
  Professional = 'Professional',
  Enthusiastic = 'Enthusiastic',
  Informational = 'Informational',
  Funny = 'Funny',
}

export enum CopilotMessageLength {
  Short = 'Short',
  Medium = 'Medium',
  Long = 'Long',
}

/** What the writing assistant is told beside the text. */
export enum CopilotAttributeName {
  Action = 'action',
  /** The category of the post. */
  Event = 'event',
  Tone = 'tone',
  Length = 'length',
  RecipientNames = 'recipientNames',
  RecipientsCount = 'recipientsCount',
}

/** Where a text stands that is translated. */
export enum TranslationCategory {
  Newsfeed = 'Newsfeed',
  Announcement = 'Announcement',
  ScheduleNote = 'ScheduleNote',
  ShiftNote = 'ShiftNote',
}
