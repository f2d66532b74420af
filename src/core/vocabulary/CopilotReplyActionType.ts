/** What an action in a reply of the assistant asks the screen to show or do. */
export enum CopilotReplyActionType {
  Prompt = 'prompt',
  Function = 'function',
  Response = 'response',
  Tabs = 'tabs',
  Card = 'card',
  Image = 'image',
  Input = 'input',
  Refresh = 'refresh',
  Form = 'form',
}
