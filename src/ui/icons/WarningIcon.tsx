/*
 * Draws an exclamation mark in a triangle, in the surrounding text's colour.
 */
import { Icon, type IconProps } from './Icon';

export function WarningIcon(props: IconProps) {
  return (
    <Icon {...props}>
      <path d="M12 4 2.5 20h19ZM12 10v4M12 17v.01" />
    </Icon>
  );
}
