/*
 * Draws the icons for clocking in and out, for a meal and for a break. Props are spread after the
 * defaults, so a caller's `size={24}` wins over 16.
 */
import { MirroredIcon } from '../../../ui/icons/ChevronIcons';
import { Icon, type IconProps } from '../../../ui/icons/Icon';

/**
 * The arrow runs from x 4 to 15, into the open side of the frame.
 */
export function ClockInIcon(props: IconProps) {
  return (
    <MirroredIcon size={16} color="#3d8b40" {...props}>
      <path d="M13 4h5a2 2 0 0 1 2 2v12a2 2 0 0 1-2 2h-5M4 12h11M11 8l4 4-4 4" />
    </MirroredIcon>
  );
}

/**
 * Here the arrow runs from 9 to 20, out of the frame.
 */
export function ClockOutIcon(props: IconProps) {
  return (
    <MirroredIcon size={16} color="#c0392b" {...props}>
      <path d="M11 4H6a2 2 0 0 0-2 2v12a2 2 0 0 0 2 2h5M9 12h11M16 8l4 4-4 4" />
    </MirroredIcon>
  );
}

/** A fork and a knife. */
export function MealIcon(props: IconProps) {
  return (
    <Icon size={12} color="#919eab" {...props}>
      <path d="M5 3v5a3 3 0 0 0 6 0V3M8 3v18M18 21V3c-2 1-4 4-4 9h4" />
    </Icon>
  );
}

/** A cup. */
export function BreakIcon(props: IconProps) {
  return (
    <Icon size={12} color="#919eab" {...props}>
      <path d="M4 9h13v6a5 5 0 0 1-5 5H9a5 5 0 0 1-5-5ZM17 10h2a2 2 0 0 1 0 5h-2M8 3v2M12 3v2" />
    </Icon>
  );
}
