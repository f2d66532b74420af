/*
 * Draws a heart in outline; a `fill` from the caller fills it.
 */
import { Icon, type IconProps } from './Icon';

export function HeartIcon(props: IconProps) {
  return (
    <Icon {...props}>
      <path d="M12 20.5C5.5 16 3 12.7 3 9a5 5 0 0 1 9-3 5 5 0 0 1 9 3c0 3.7-2.5 7-9 11.5Z" />
    </Icon>
  );
}
