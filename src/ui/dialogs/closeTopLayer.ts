/**
 * Closes the dialog or menu that lies above the page, if there is one, as the Escape key does. For the host's back
 * button: a step back from a question leads to the page behind it. Answers whether there was one.
 */
export function closeTopLayer() {
  // One that an error covers keeps what it holds: a step back is meant for what a person sees.
  const layer = [...document.querySelectorAll('.MuiModal-root:not([aria-hidden=true], [inert])')]
    .filter((one) => !isFadingAway(one))
    .at(-1);
  if (!layer) return false;
  const target = layer.contains(document.activeElement) ? document.activeElement : layer;
  target?.dispatchEvent(new KeyboardEvent('keydown', { key: 'Escape', bubbles: true }));
  return true;
}

/** It is answered already: a step back is meant for what shows behind it. */
const isFadingAway = (layer: Element) =>
  layer.querySelector<HTMLElement>('.MuiBackdrop-root')?.style.opacity === '0';
