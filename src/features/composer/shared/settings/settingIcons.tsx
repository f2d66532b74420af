/*
 * Draws icons as one path each inside the shared `Icon`, which gets the caller's props unchanged.
 * The paths keep within about 3 to 21 on both axes, so a new icon needs the same range to match
 * the others in size.
 */
import { Icon, type IconProps } from '../../../../ui/icons/Icon';

/** A thumb. */
export function ReactionIcon(props: IconProps) {
  return (
    <Icon {...props}>
      <path d="M7 10.5 11 3a2.5 2.5 0 0 1 2.3 3.2L12.7 9H19a2 2 0 0 1 2 2.4l-1.4 7a2 2 0 0 1-2 1.6H7M3 10.5h4V20H3z" />
    </Icon>
  );
}

/** A clock that is crossed out. */
export function OffClockIcon(props: IconProps) {
  return (
    <Icon {...props}>
      <path d="M7 5a8.5 8.5 0 0 1 12 12M16.8 18.9A8.5 8.5 0 0 1 5.1 7.2M12 7.5V11M4 4l16 16" />
    </Icon>
  );
}

/** A tick in a ring. */
export function AcknowledgementIcon(props: IconProps) {
  // The ring is open at the upper right, between (20.5, 12) and (16.5, 4.8), and the long arm of
  // the tick runs out through that gap.
  return (
    <Icon {...props}>
      <path d="M20.5 12a8.5 8.5 0 1 1-4-7.2M20.5 5 12 13.5l-3-3" />
    </Icon>
  );
}

/** A calendar with a cross. */
export function ExpiryIcon(props: IconProps) {
  return (
    <Icon {...props}>
      <path d="M6 5h12a2 2 0 0 1 2 2v11a2 2 0 0 1-2 2H6a2 2 0 0 1-2-2V7a2 2 0 0 1 2-2ZM4 10h16M8 3v4M16 3v4M10 13l4 4M14 13l-4 4" />
    </Icon>
  );
}

/** Bars. */
export function ResultsIcon(props: IconProps) {
  return (
    <Icon {...props}>
      <path d="M4 20h16M7 16v-4M12 16V5M17 16V9" />
    </Icon>
  );
}

/** A face behind a mask. */
export function AnonymousIcon(props: IconProps) {
  // Each ring consists of two half arcs, because an SVG arc that ends where it starts is not
  // drawn.
  return (
    <Icon {...props}>
      <path d="M3 11h18M6.5 11l1.5-6.5 4 1 4-1 1.5 6.5M9.5 17a2.5 2.5 0 1 1-5 0 2.5 2.5 0 0 1 5 0ZM19.5 17a2.5 2.5 0 1 1-5 0 2.5 2.5 0 0 1 5 0ZM9.5 16.5c1.5-1 3.500-1 5 0" />
    </Icon>
  );
}

/** A tall house. */
export function HeadquartersIcon(props: IconProps) {
  return (
    <Icon {...props}>
      <path d="M5 21V4h9v17M14 10h5v11M3 21h18M8.5 8h2M8.5 12h2M8.5 16h2" />
    </Icon>
  );
}
