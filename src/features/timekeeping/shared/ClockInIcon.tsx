/*
 * Draws the clock-in arrow as a path inside `MirroredIcon`, passing all icon properties on.
 */
import { MirroredIcon } from '../../../ui/icons/ChevronIcons';
import type { IconProps } from '../../../ui/icons/Icon';

/** An arrow that goes in. */
export function ClockInIcon(props: IconProps) {
  return (
    <MirroredIcon {...props}>
      <path d="M14 4h4a2 2 0 0 1 2 2v12a2 2 0 0 1-2 2h-4M4 12h11M11 7.5l4.5 4.5-4.5 4.5" />
    </MirroredIcon>
  );
}
