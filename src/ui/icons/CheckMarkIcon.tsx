/*
 * Draws a green tick; a caller's `color` or `size` wins.
 */
import { Icon, type IconProps } from './Icon';

export function CheckMarkIcon(props: IconProps) {
  return (
    <Icon size={20} color="#45AB2E" {...props}>
      <path d="m20 6.5-11 11-5-5" />
    </Icon>
  );
}
