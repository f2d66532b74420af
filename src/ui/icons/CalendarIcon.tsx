/*
 * Draws a calendar sheet, grey and thin-lined by default; the props come last, so a caller's
 * values win.
 */
import { Icon, type IconProps } from './Icon';

export function CalendarIcon(props: IconProps) {
  return (
    <Icon size={20} color="#637381" strokeWidth={1.5} {...props}>
      <path d="M6 5h12a2 2 0 0 1 2 2v11a2 2 0 0 1-2 2H6a2 2 0 0 1-2-2V7a2 2 0 0 1 2-2ZM4 10h16M8 3v4M16 3v4" />
    </Icon>
  );
}
