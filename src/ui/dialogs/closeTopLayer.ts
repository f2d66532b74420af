/**
 * Closes the dialog or menu that lies above the page, as the Escape key does. For the host's back button: a step back
 * from a question leads to the page behind it. Tells whether there was one to close.
 */
export function closeTopLayer() {
  // An error may cover a dialog, which then stays with all that it holds: a step back is meant for what people see.
  const layer = [...document.querySelectorAll('.MuiModal-root:not([aria-hidden=true], [inert])')]
    .filter((one) => !isFadingAway(one))
    .at(-1);
  if (!layer) return false;
  const target = layer.contains(document.activeElement) ? document.activeElement : layer;
  target?.dispatchEvent(new KeyboardEvent('keydown', { key: 'Escape', bubbles: true }));
  return true;
}

/** A dialog that fades away has been answered: a step back is meant for what shows behind it. */
const isFadingAway = (layer: Element) =>
  layer.querySelector<HTMLElement>('.MuiBackdrop-root')?.style.opacity === '0';
