/** The id by which product analytics knows a control: ('Copilot', 'Continue_button'). */
export function buildElementId(area: string, element: string) {
  return `tavrin_cons_${area}_${element}`;
}
