/*
 * Draws a map pin; at 14 pixels, its line of 2.5 units comes out about 1.5 pixels wide.
 */
import { Icon, type IconProps } from './Icon';

export function LocationPinIcon(props: IconProps) {
  return (
    <Icon size={14} color="#A0A4A8" strokeWidth={2.5} {...props}>
      <path d="M12 22c5-5.5 8-9 8-12.5a8 8 0 0 0-16 0C4 13 7 16.5 12 22Z" />
      <circle cx="12" cy="9.5" r="2.5" />
    </Icon>
  );
}
