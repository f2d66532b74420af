/**
 * Opens a phone's keyboard for a field that is still to come: an iPhone does so only for a focus during a tap, and
 * keeps it open from there on. Call it within the tap, or while somebody types. The field has to take the focus itself,
 * and gets what has been typed meanwhile; when none comes after all, call the function that this returns.
 */
export function holdKeyboard(inputMode: 'numeric' | 'text' = 'numeric') {
  const field = document.createElement('input');
  field.inputMode = inputMode;
  field.tabIndex = -1;
  field.ariaHidden = 'true';
  // With smaller letters, the phone would zoom in.
  field.style.cssText = 'position: fixed; top: 0; font-size: 16px; opacity: 0; pointer-events: none';
  field.addEventListener('blur', ({ relatedTarget }) => handOver(field, relatedTarget), { once: true });
  document.body.append(field);
  field.focus({ preventScroll: true });
  return () => field.blur();
}

function handOver(field: HTMLInputElement, next: EventTarget | null) {
  field.remove();
  // The next field has the focus only after this event.
  queueMicrotask(() => {
    if (field.value && next === document.activeElement)
      document.execCommand('insertText', false, field.value);
  });
}
