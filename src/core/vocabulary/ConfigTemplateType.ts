/** The kinds of configuration templates that screens ask a business for. */
export enum ConfigTemplateType {
  Copilot = 'Copilot',
}
