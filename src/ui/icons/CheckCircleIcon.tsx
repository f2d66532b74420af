/*
 * Draws a white tick on a green disc; `stroke` recolours the tick alone, as the disc sets its own
 * fill.
 */
import { Icon, type IconProps } from './Icon';

export function CheckCircleIcon(props: IconProps) {
  return (
    <Icon size={20} stroke="#fff" strokeWidth={1.8} {...props}>
      <circle cx="12" cy="12" r="12" fill="#41AB2E" stroke="none" />
      <path d="m17 8.5-6.5 7L7 12" />
    </Icon>
  );
}
