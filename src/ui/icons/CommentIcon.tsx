/*
 * Draws a round speech bubble with its tail at the lower left.
 */
import { Icon, type IconProps } from './Icon';

export function CommentIcon(props: IconProps) {
  return (
    <Icon {...props}>
      <path d="M3.5 20.5 5 16a8.5 8.5 0 1 1 3.2 3.2Z" />
    </Icon>
  );
}
