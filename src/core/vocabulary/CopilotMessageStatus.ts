export enum CopilotMessageStatus {
  /** Sent, no answer yet. */
  Pending = 'Pending',
  /** The answer is arriving line by line. One t: stored chats are spelled so. */
  Outputing = 'Outputing',
  Success = 'Success',
  Error = 'Error',
}
