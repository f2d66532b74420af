/*
 * Draws a star as a solid shape: the frame's stroke is off, and `color` reaches it through the
 * fill.
 */
import { Icon, type IconProps } from './Icon';

/** A full star. */
export function StarRatingIcon(props: IconProps) {
  return (
    <Icon fill="currentColor" stroke="none" {...props}>
      <path d="m12 1.5 3.3 7 7.7.9-5.7 5.2 1.5 7.6L12 18.4l-6.8 3.8 1.5-7.6L1 9.4l7.7-.9Z" />
    </Icon>
  );
}
