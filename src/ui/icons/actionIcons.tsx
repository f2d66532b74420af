/*
 * Draws small signs for things to do with an item, each as a component of its own on the shared
 * frame. Except for the dots, they have one size and one grey in common, which a caller's props
 * override.
 */
import { Icon, type IconProps } from './Icon';

/** Three dots in a row. */
export function MoreIcon(props: IconProps) {
  // Each dot is a stroke of 0.01 units: the round line ends make it a circle as wide as the line,
  // 4 units.
  return (
    <Icon strokeWidth={4} {...props}>
      <path d="M5 12h.01M12 12h.01M19 12h.01" />
    </Icon>
  );
}

export function EditIcon(props: IconProps) {
  return (
    <Icon size={16} color="#53585F" {...props}>
      <path d="m4 20 1-4L16.5 4.5l3 3L8 19ZM14 7l3 3" />
    </Icon>
  );
}

export function DeleteIcon(props: IconProps) {
  return (
    <Icon size={16} color="#53585F" {...props}>
      <path d="M4 7h16M9 7V4h6v3M6 7l1 13h10l1-13M10 11v5M14 11v5" />
    </Icon>
  );
}

/** A flag. */
export function ReportIcon(props: IconProps) {
  return (
    <Icon size={16} color="#53585F" {...props}>
      <path d="M5 21V4M5 5c5-3 8 3 14 0v9c-6 3-9-3-14 0" />
    </Icon>
  );
}

/** A crossed-out bell. */
export function MuteIcon(props: IconProps) {
  return (
    <Icon size={16} color="#53585F" {...props}>
      <path d="M8 17h11c-2-1.5-2-4-2-7a5 5 0 0 0-7.5-4.3M7 9c0 3.5 0 6.5-2 8M10.5 20.5h3M4 4l16 16" />
    </Icon>
  );
}
