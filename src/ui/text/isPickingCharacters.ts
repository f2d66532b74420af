import type { KeyboardEvent } from 'react';

/** Japanese and Chinese are written with keys that also pick characters. Such a key press means nothing else. */
export const isPickingCharacters = ({ nativeEvent: { isComposing, keyCode } }: KeyboardEvent) =>
  // WebKit reports the Enter that picks only after the end: nothing but this code tells it from any other.
  isComposing || keyCode === 229;
