/*
 * Lifts the copy slots out of the displayed bubble while the copy is started, then appends each to
 * the parent it had.
 */
import { copyElementToClipboard } from '../../../core/platform/copyElementToClipboard';
import { COPY_SLOT_CLASS } from '../shared/createReplyRenderer';

/** Copies what an answer says, without the buttons in it. */
export function copyAnswer(bubble: Element) {
  // Parents are noted before the removal, since a removed slot no longer has one.
  const slots = [...bubble.getElementsByClassName(COPY_SLOT_CLASS)].map(
    (slot) => [slot, slot.parentElement] as const,
  );
  for (const [slot] of slots) slot.remove();
  const copying = copyElementToClipboard(bubble);
  for (const [slot, code] of slots) code?.append(slot);
  return copying;
}
