export enum CopilotFunction {
  /** Named by the hidden first message "$START", with which the assistant opens a conversation. */
  Start = 'start',
}
