/*
 * Draws a cross from two diagonal strokes, grey by default.
 */
import { Icon, type IconProps } from './Icon';

export function CloseIcon(props: IconProps) {
  return (
    <Icon size={20} color="#A0A4A8" {...props}>
      <path d="m6 6 12 12M18 6 6 18" />
    </Icon>
  );
}
