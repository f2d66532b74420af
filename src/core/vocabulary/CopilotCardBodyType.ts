/**
 * String values that tell a card's text body from its button group.
 */
export enum CopilotCardBodyType {
  Text = 'text',
  ButtonGroup = 'buttonGroup',
}
