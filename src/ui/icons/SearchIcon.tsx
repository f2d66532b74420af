/*
 * Draws a magnifying glass with its handle at the lower right.
 */
import { Icon, type IconProps } from './Icon';

export function SearchIcon(props: IconProps) {
  return (
    <Icon size={20} color="#A0A4A8" {...props}>
      <circle cx="11" cy="11" r="7" />
      <path d="m16 16 4.5 4.5" />
    </Icon>
  );
}
